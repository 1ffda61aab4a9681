import type { TextStyle } from 'react-native';
import type { WithTextScale } from './textScale.types';

/** The browser's default font size. */
const ROOT_SIZE = 16;

/** Scales text with the browser's font size setting, as phones do with theirs. */
export const withTextScale: WithTextScale = (style, { allowFontScaling = true, maxFontSizeMultiplier }) => {
  if (!allowFontScaling) return style;

  const scaled = (length?: number) => {
    if (!length) return length;
    const grown = `${length / ROOT_SIZE}rem`;
    return maxFontSizeMultiplier ? `min(${grown}, ${length * maxFontSizeMultiplier}px)` : grown;
  };
  return { ...style, fontSize: scaled(style.fontSize), lineHeight: scaled(style.lineHeight) } as TextStyle;
};
