import type { Resolvers } from '../capability';
import { categories, entries } from './data';

/** Open to guests. */
export const host = {
  Query: { faqContent: () => entries, faqCategories: () => categories },
} satisfies Resolvers;
