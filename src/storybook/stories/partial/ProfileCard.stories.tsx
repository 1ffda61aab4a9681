import { supportedIcons } from '#/components/base/Icon';
import { ProfileCard } from '#/components/partial';
import { choice, storiesOf, text } from '#/storybook/runtime';

// Shows ProfileCard with an icon picked from the supported ones and an editable title.
storiesOf('Partial').add('ProfileCard', () => (
  <ProfileCard
    icon={choice('Icon Name', supportedIcons, 'sliders')}
    title={text('Title', 'Example Content')}
  />
));
