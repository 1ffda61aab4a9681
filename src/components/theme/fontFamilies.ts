import { Platform } from 'react-native';

/** Browsers need a fallback family until the font has loaded. */
const face = (name: string) => (Platform.OS === 'web' ? `${name}, system-ui, sans-serif` : name);

/** The font family of each text variant. The weight comes from the family, never from `fontWeight`. */
export const fontFamilies = {
  body1: face('CeraPro-Regular'),
  body1Medium: face('CeraPro-Medium'),
  body1Bold: face('CeraPro-Bold'),
  body1Italic: face('CeraPro-RegularItalic'),
  body1BoldItalic: face('CeraPro-BoldItalic'),
  body2: face('CeraPro-Regular'),
  body2Medium: face('CeraPro-Medium'),
  body2Bold: face('CeraPro-Bold'),
  body2Italic: face('CeraPro-RegularItalic'),
  body2BoldItalic: face('CeraPro-BoldItalic'),
  headline: face('CeraPro-Bold'),
  navigation: face('CeraPro-Regular'),
  navigationBold: face('CeraPro-Bold'),
  title1: face('CeraPro-Bold'),
  title2: face('CeraPro-Bold'),
  title3: face('CeraPro-Bold'),
};

export type TextVariant = keyof typeof fontFamilies;
