import type { BootSplash } from './small.types';

/** A browser shows the page as it is from the start. */
export const bootSplash: BootSplash = { hide: async () => undefined };
