/*
 * Shows a square inside a fade whose delay, duration and visibility are adjustable.
 */
import { Fade } from '#/components/base';
import { number, storiesOf, toggle } from '#/storybook/runtime';
import { Square } from './Square';

storiesOf('Base').add('Fade', () => (
  <Fade delay={number('Delay', 0)} duration={number('Duration', 300)} visible={toggle('Visible', true)}>
    <Square />
  </Fade>
));
