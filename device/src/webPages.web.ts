import type { WebPages } from './small.types';

/** A browser keeps them for its user. */
export const webPages: WebPages = { forget: async () => undefined };
