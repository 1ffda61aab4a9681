import type { Theme } from '../theme';
import { getSizeFromToken } from '../tokens';

const sizeTokens = {
  'size-12': 'size-60',
  'size-14': 'size-70',
  'size-16': 'size-80',
  'size-20': 'size-100',
  'size-24': 'size-120',
  'size-28': 'size-140',
} as const;

export type IconSize = keyof typeof sizeTokens;

export const getSizeFromTheme = (theme: Theme, iconSize: IconSize) =>
  getSizeFromToken(theme.size[sizeTokens[iconSize] ?? 'size-80']);
