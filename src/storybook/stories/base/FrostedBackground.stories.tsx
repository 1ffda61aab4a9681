/*
 * Shows the frosted background behind a short line of text.
 */
import { FrostedBackground, Text } from '#/components/base';
import { storiesOf } from '#/storybook/runtime';

storiesOf('Base').add('FrostedBackground', () => (
  <FrostedBackground>
    <Text>Hello, world</Text>
  </FrostedBackground>
));
