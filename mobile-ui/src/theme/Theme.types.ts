import type { TextStyle } from 'react-native';
import type { kestrel } from './kestrel';
import type { primitives } from './primitives';
import type { border, size, spacing } from './scale';

export type BrandName = 'kestrel' | 'wren';
export type ColorToken = keyof typeof kestrel.colors;
export type TextVariant = keyof typeof kestrel.text;

interface TextToken {
  fontSize: number;
  fontFamily: string;
  fontWeight: TextStyle['fontWeight'];
  fontLineHeight: number;
}

/** One brand's theme. Lengths are in units of 16 pixels. */
export interface Theme {
  spacing: typeof spacing;
  size: typeof size;
  border: typeof border;
  primitives: typeof primitives;
  themeToken: { '--color-background-surface-inverse': string };
  colors: Record<ColorToken, string>;
  text: Record<TextVariant, TextToken>;
}
