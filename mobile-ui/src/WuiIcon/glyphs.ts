import { AlertCircleOutline } from '../assets/png/index.generated';

/** Pictures that go by the name of a glyph. */
export const glyphs = { 'alert-circle-outline': AlertCircleOutline };

export type GlyphName = keyof typeof glyphs;
