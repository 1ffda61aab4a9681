import type { StoreReview } from './small.types';

/** A browser has no store review. */
export const storeReview: StoreReview = { isAvailable: async () => false, request: async () => false };
