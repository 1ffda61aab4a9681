import { HeadingAwareText } from '@wren/mobile-ui';
import { memo, type Ref } from 'react';
import type { Text as PlatformText, TextProps as PlatformTextProps, TextStyle } from 'react-native';
import { type Color, defaultTheme, type TextVariant } from '#/components/theme';
import { variantStyles } from './variants';

export interface TextProps extends PlatformTextProps {
  variant?: TextVariant;
  color?: Color;
  /** Overrides the font, size or line height with that of another variant. */
  fontFamily?: TextVariant;
  fontSize?: TextVariant;
  lineHeight?: TextVariant;
  textAlign?: TextStyle['textAlign'];
  textTransform?: TextStyle['textTransform'];
  textDecoration?: TextStyle['textDecorationLine'];
  ref?: Ref<PlatformText>;
}

const { colors, fontFamilies, fontSizes, lineHeights } = defaultTheme;

/** The host's text component. It ignores the system's font scale. */
export const Text = memo(
  ({
    variant = 'body1',
    color,
    fontFamily,
    fontSize,
    lineHeight,
    textAlign,
    textTransform,
    textDecoration,
    allowFontScaling = false,
    style,
    ...rest
  }: TextProps) => (
    <HeadingAwareText
      {...rest}
      allowFontScaling={allowFontScaling}
      style={[
        variantStyles[variant],
        color && { color: colors[color] },
        fontFamily && { fontFamily: fontFamilies[fontFamily] },
        fontSize && { fontSize: fontSizes[fontSize] },
        lineHeight && { lineHeight: lineHeights[lineHeight] },
        textDecoration && { textDecorationLine: textDecoration },
        textAlign && { textAlign },
        textTransform && { textTransform },
        style,
      ]}
    />
  ),
);
