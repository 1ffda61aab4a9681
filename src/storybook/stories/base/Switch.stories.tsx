import { Switch } from '#/components/base';
import { action, storiesOf, toggle } from '#/storybook/runtime';

storiesOf('Base').add('Switch', () => (
  <Switch aria-label="Example" onValueChange={action('onValueChange')} value={toggle('Value', false)} />
));
