import { Platform, type TextStyle } from 'react-native';

type Cut = 'Regular' | 'Medium' | 'Bold' | 'RegularItalic' | 'BoldItalic';

const FAMILY = 'CeraPro';

// The browser uses a system font until the brand's has loaded.
const fallback = Platform.select({
  web: ', system-ui, -apple-system, "Segoe UI", Roboto, "Helvetica Neue", Arial, sans-serif',
  default: '',
});

export const face = (cut: Cut) => `${FAMILY}-${cut}${fallback}`;

const cutFor = (weight: number, italic: boolean): Cut => {
  if (weight >= 600) return italic ? 'BoldItalic' : 'Bold';
  if (italic) return 'RegularItalic';
  return weight >= 500 ? 'Medium' : 'Regular';
};

const numericWeight = (weight: TextStyle['fontWeight']) => (weight === 'bold' ? 700 : Number(weight) || 400);

/**
 * Each weight of the brand's font is a separate family. Maps a style's weight and italics to the matching
 * one, so that no platform fakes bold or italic.
 */
export const withBrandFont = ({ fontFamily, fontWeight, fontStyle, ...style }: TextStyle): TextStyle => {
  if (!fontFamily?.startsWith(FAMILY)) return { fontFamily, fontWeight, fontStyle, ...style };

  const fitting = face(cutFor(numericWeight(fontWeight), fontStyle === 'italic'));
  if (Platform.OS !== 'web') return { ...style, fontFamily: fitting };
  // The fallback font needs the weight; the brand's font files have it built in.
  return { ...style, fontFamily: fitting, fontWeight, fontStyle, fontSynthesis: 'none' } as TextStyle;
};
