/*
 * Maps each text variant to its colour: navy blue for `title1`, the primary text colour for the
 * others. A variant added to `fontFamilies` needs an entry here too, or `Record` fails to compile.
 */
import { colors } from './colors';
import type { TextVariant } from './fontFamilies';

export const textColors: Record<TextVariant, string> = {
  body1: colors.textPrimary,
  body1Medium: colors.textPrimary,
  body1Bold: colors.textPrimary,
  body1Italic: colors.textPrimary,
  body1BoldItalic: colors.textPrimary,
  body2: colors.textPrimary,
  body2Medium: colors.textPrimary,
  body2Bold: colors.textPrimary,
  body2Italic: colors.textPrimary,
  body2BoldItalic: colors.textPrimary,
  headline: colors.textPrimary,
  navigation: colors.textPrimary,
  navigationBold: colors.textPrimary,
  title1: colors.textNavyBlue,
  title2: colors.textPrimary,
  title3: colors.textPrimary,
};
