import type { WebPages } from './small.types';

/** In a browser the cookies and storage belong to its user, not to the app. */
export const webPages: WebPages = { forget: async () => undefined };
