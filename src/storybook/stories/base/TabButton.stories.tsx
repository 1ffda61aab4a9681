import { TabButton } from '#/components/base';
import { number, storiesOf, text, toggle } from '#/storybook/runtime';

storiesOf('Base').add('TabButton', () => (
  <TabButton active={toggle('Active', true)} count={number('Count', 0)}>
    {text('Content', 'Example Label')}
  </TabButton>
));
