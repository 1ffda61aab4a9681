import { Platform, type TextStyle } from 'react-native';

type Cut = 'Regular' | 'Medium' | 'Bold' | 'RegularItalic' | 'BoldItalic';

const FAMILY = 'CeraPro';

// The browser sets text in a face of the system until the brand's own has arrived.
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
 * Each weight of the brand's text family is a face of its own: a style that asks for another weight or for
 * italics gets the face that was cut for it, so that no platform thickens or slants letters by itself.
 */
export const withFittingFace = ({ fontFamily, fontWeight, fontStyle, ...style }: TextStyle): TextStyle => {
  if (!fontFamily?.startsWith(FAMILY)) return { fontFamily, fontWeight, fontStyle, ...style };

  const fitting = face(cutFor(numericWeight(fontWeight), fontStyle === 'italic'));
  if (Platform.OS !== 'web') return { ...style, fontFamily: fitting };
  // The browser's fallback face needs the weight; the brand's own is already cut that way.
  return { ...style, fontFamily: fitting, fontWeight, fontStyle, fontSynthesis: 'none' } as TextStyle;
};
