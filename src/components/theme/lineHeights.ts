/*
 * Gives each text variant a line height, larger than its font size; `Record` demands an entry for
 * every variant.
 */
import type { TextVariant } from './fontFamilies';

export const lineHeights: Record<TextVariant, number> = {
  body1: 24,
  body1Medium: 24,
  body1Bold: 24,
  body1Italic: 24,
  body1BoldItalic: 24,
  body2: 20,
  body2Medium: 20,
  body2Bold: 20,
  body2Italic: 20,
  body2BoldItalic: 20,
  headline: 48,
  navigation: 16,
  navigationBold: 16,
  title1: 32,
  title2: 32,
  title3: 24,
};
