/*
 * Gives the font size of each text variant; `Record` makes a variant without a size a compile
 * error.
 */
import type { TextVariant } from './fontFamilies';

export const fontSizes: Record<TextVariant, number> = {
  body1: 16,
  body1Medium: 16,
  body1Bold: 16,
  body1Italic: 16,
  body1BoldItalic: 16,
  body2: 14,
  body2Medium: 14,
  body2Bold: 14,
  body2Italic: 14,
  body2BoldItalic: 14,
  headline: 40,
  navigation: 12,
  navigationBold: 12,
  title1: 27,
  title2: 24,
  title3: 19,
};
