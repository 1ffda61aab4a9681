import { PixelRatio } from 'react-native';

export const lineHeight = (size: number) => size + size * (size > 20 ? 0.1 : 0.33);

const base = { fontSize: 14 * PixelRatio.getFontScale() };

const heading = (scale: number, lineScale: number) => ({
  fontSize: base.fontSize * scale,
  lineHeight: lineHeight(base.fontSize * lineScale),
});

/** Font sizes from before the design tokens. */
export const AppFonts = {
  base,
  h1: { ...heading(1.75, 2), fontWeight: '600' },
  h2: heading(1.5, 1.75),
  h3: heading(1.25, 1.5),
  h4: heading(1.1, 1.25),
  h5: base,
} as const;
