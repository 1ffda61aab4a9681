import type { BootSplash } from './small.types';

/** A browser has no splash screen. */
export const bootSplash: BootSplash = { hide: async () => undefined };
