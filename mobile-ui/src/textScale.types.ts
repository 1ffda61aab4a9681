import type { TextProps, TextStyle } from 'react-native';

export type WithTextScale = (
  style: TextStyle,
  scaling: Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'>,
) => TextStyle;
