import { CustomLoader } from '#/components/partial';
import { storiesOf, text } from '#/storybook/runtime';

// Shows CustomLoader with a title and subtitle that can be edited in the controls.
storiesOf('Partial').add('CustomLoader', () => (
  <CustomLoader
    title={text('title', 'One moment, please.')}
    subtitle={text('subtitle', 'We are locating your profile.')}
  />
));
