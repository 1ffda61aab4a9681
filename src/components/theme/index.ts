/*
 * Gathers the parts of the theme into `defaultTheme`, and re-exports some of them for code that
 * needs a single value without the whole theme.
 */
import { calendar } from './calendar';
import { colors } from './colors';
import { dialog } from './dialog';
import { fontFamilies } from './fontFamilies';
import { fontSizes } from './fontSizes';
import { lineHeights } from './lineHeights';
import { navigation } from './navigation';
import { screenSize } from './screenSize';
import { shadows } from './shadows';
import { spacing } from './spacing';
import { textColors } from './textColors';

export type { Color } from './colors';
export type { TextVariant } from './fontFamilies';
export { hexToRgba } from './hexToRgba';
export type { Spacing } from './spacing';
/**
 * The other parts, such as `fontSizes` and `lineHeights`, leave this module only inside
 * `defaultTheme`.
 */
export { calendar, colors, dialog, navigation, spacing };

/** The host app's only theme. */
export const defaultTheme = {
  calendar,
  colors,
  dialog,
  fontFamilies,
  fontSizes,
  lineHeights,
  navigation,
  screenSize,
  shadows,
  spacing,
  textColors,
};
