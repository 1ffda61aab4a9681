import type { WithTextScale } from './textScale.types';

/** Phones scale text by themselves. */
export const withTextScale: WithTextScale = style => style;
