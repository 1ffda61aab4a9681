import { AlertCircleOutline } from '../assets/png/index.generated';

/** The icons that can be referred to by name. */
export const glyphs = { 'alert-circle-outline': AlertCircleOutline };

export type GlyphName = keyof typeof glyphs;
