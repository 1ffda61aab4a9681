/*
 * Shows a collapsible section whose label, minimum height and open state come from the panel.
 */
import { Collapsible, Text } from '#/components/base';
import { action, slider, storiesOf, text, toggle } from '#/storybook/runtime';

const paragraph =
  'Our clinics are open every day of the year. Bring your insurance card and a list of the medicines you take, and come ten minutes early if this is your first visit.';

// The slider offers 11 heights, 0 to 1; rounding to two decimals turns 3 * 0.1 into 0.3 rather
// than 0.30000000000000004.
storiesOf('Base').add('Collapsible', () => (
  <Collapsible
    label={text('Label', 'Example Label')}
    minHeight={slider('Min Height', 0.5, { min: 0, max: 1, step: 0.1 })}
    onPress={action('onPress')}
    open={toggle('Open', false)}
  >
    <Text>{paragraph}</Text>
    <Text>{paragraph}</Text>
    <Text>{paragraph}</Text>
    <Text>{paragraph}</Text>
    <Text>{paragraph}</Text>
  </Collapsible>
));
