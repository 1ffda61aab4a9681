import { Animated, StyleSheet, type TextProps } from 'react-native';
import { type GlyphName, glyphs } from '#/asset/fonts/glyphs.generated';
import { type Color, colors } from '#/components/theme';

export type { GlyphName };

interface IconProps extends Omit<Animated.WithAnimatedObject<TextProps>, 'children'> {
  name: GlyphName;
  size?: number;
  color?: Color;
  accessible?: boolean;
}

/** The names of all icons in the icon font. */
export const supportedIcons = Object.keys(glyphs) as GlyphName[];

/** A font icon, hidden from screen readers by default. */
export const Icon = ({
  name,
  size = 24,
  color = 'brandSecondary',
  accessible = false,
  style,
  ...rest
}: IconProps) => (
  <Animated.Text
    accessible={accessible}
    aria-hidden={!accessible}
    role={accessible ? 'img' : undefined}
    allowFontScaling={false}
    selectable={false}
    {...rest}
    style={[
      styles.glyph,
      { color: colors[color], fontSize: size, lineHeight: size, width: size, height: size },
      style,
    ]}
  >
    {String.fromCharCode(glyphs[name])}
  </Animated.Text>
);

const styles = StyleSheet.create({
  glyph: { fontFamily: 'icomoon', textShadowColor: 'transparent', textAlign: 'center' },
});
