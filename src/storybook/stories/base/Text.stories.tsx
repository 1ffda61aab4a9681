import { Text } from '#/components/base';
import { TEXT_VARIANTS } from '#/components/base/Text';
import { type Color, colors, type TextVariant } from '#/components/theme';
import { choice, storiesOf, text } from '#/storybook/runtime';

const otherVariant = (label: string) => {
  const chosen = choice<TextVariant | 'none'>(label, ['none', ...TEXT_VARIANTS], 'none');
  return chosen === 'none' ? undefined : chosen;
};

storiesOf('Base').add('Text', () => (
  <Text
    fontFamily={otherVariant('Font Family')}
    fontSize={otherVariant('Font Size')}
    lineHeight={otherVariant('Line Height')}
    color={choice('Color', Object.keys(colors) as Color[], 'textPrimary')}
    textAlign={choice('Text Align', ['auto', 'left', 'right', 'center', 'justify'], 'center')}
    textTransform={choice('Text Transform', ['none', 'uppercase', 'lowercase', 'capitalize'], 'none')}
    variant={choice('Variant', TEXT_VARIANTS, 'body1')}
  >
    {text('Content', 'Example Content')}
  </Text>
));
