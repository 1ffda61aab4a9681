/*
 * Shows a square inside a slide whose direction, delay, duration and visibility are set from the
 * panel.
 */
import { Slide } from '#/components/base';
import { choice, number, storiesOf, toggle } from '#/storybook/runtime';
import { Square } from './Square';

storiesOf('Base').add('Slide', () => (
  <Slide
    delay={number('Delay', 0)}
    direction={choice('Direction', ['bottom', 'left', 'right', 'top'], 'bottom')}
    duration={number('Duration', 300)}
    visible={toggle('Visible', true)}
  >
    <Square />
  </Slide>
));
