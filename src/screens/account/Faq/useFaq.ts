/*
 * Joins two queries into one FAQ state, so either list can show while the other is missing: each
 * falls back to an empty array.
 */
import { useRetry } from '@wren/mobile-ui';
import { useFaqCategoryQuery, useFaqContentQuery } from './faq.host';

/** The questions and their categories. They load independently; `retry` refetches whichever failed. */
export const useFaq = () => {
  const content = useFaqContentQuery();
  const categories = useFaqCategoryQuery();
  // Recomputed on every render, so a retry leaves a query that has succeeded alone.
  const failed = [content, categories].filter(query => query.error);
  const { retry } = useRetry(() => Promise.all(failed.map(query => query.refetch())));

  return {
    entries: content.data?.faqContent ?? [],
    categories: categories.data?.faqCategories ?? [],
    isLoading: content.loading || categories.loading,
    hasFailed: failed.length > 0,
    retry,
  };
};
