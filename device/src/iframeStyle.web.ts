import type { CSSProperties } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { frameStyle } from './frameStyle';

export const iframeStyle = (style: StyleProp<ViewStyle>) =>
  ({ border: 0, width: '100%', ...frameStyle(style) }) as CSSProperties;
