import { StyleSheet, type TextStyle } from 'react-native';
import { defaultTheme, type TextVariant } from '#/components/theme';

const { fontFamilies, fontSizes, lineHeights, textColors } = defaultTheme;

export const TEXT_VARIANTS = Object.keys(fontFamilies) as TextVariant[];

const styleOf = (variant: TextVariant): TextStyle => ({
  color: textColors[variant],
  fontFamily: fontFamilies[variant],
  fontSize: fontSizes[variant],
  lineHeight: lineHeights[variant],
});

export const variantStyles = StyleSheet.create(
  Object.fromEntries(TEXT_VARIANTS.map(variant => [variant, styleOf(variant)])) as Record<
    TextVariant,
    TextStyle
  >,
);
