/*
 * Shows one button with its states, variant and label set from the panel; the variants come from
 * the component's own list.
 */
import { Button } from '#/components/base';
import { BUTTON_VARIANTS } from '#/components/base/Button/variants';
import { choice, storiesOf, text, toggle } from '#/storybook/runtime';

storiesOf('Base').add('Button', () => (
  <Button
    isLoading={toggle('Loading', false)}
    isDisabled={toggle('Disabled', false)}
    variant={choice('Variant', BUTTON_VARIANTS, 'primary')}
  >
    {text('Children', 'Example Content')}
  </Button>
));
