import type { StoreReview } from './small.types';

/** Nobody installs this app from a store into a browser. */
export const storeReview: StoreReview = { isAvailable: async () => false, request: async () => false };
