import { NetworkStatus } from '@apollo/client';
import { useEndReached, useLoadState, useRetry } from '@wren/mobile-ui';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { type Availability, useQueryAvailabilities } from '#/core/booking/availabilities.host';
import type { SearchVariables } from '#/core/booking/availabilitySearch';

/** One section for each day, in the order in which the days first appear. */
const byDay = (pages: Availability[]) =>
  [...new Set(pages.map(({ date }) => date))].map(title => ({
    key: title,
    title,
    data: pages.filter(({ date }) => date === title),
  }));

/** The results of one search, with paging, pull to refresh and retry. */
export const useAvailabilityPages = (variables: SearchVariables) => {
  const query = useQueryAvailabilities({ ...variables, after: null });
  const { data, loading, error, networkStatus } = query;
  const pages = data?.availabilities.pages;
  const nextCursor = data?.availabilities.pageInfo.nextCursor;
  const { state, retry, isRetrying } = useLoadState(query, pages, { errorHidesContent: true });
  const { retry: refresh, isRetrying: isPulled } = useRetry(query.refetch);
  const sections = useMemo(() => byDay(pages ?? []), [pages]);
  const [failedCursor, setFailedCursor] = useState<string>();
  const isShown = !error && !isRetrying;
  // Days without open slots may come before others: the result is only empty after the last page.
  const isEmptySoFar = state === 'empty' && Boolean(nextCursor);
  const hasFailedPage = Boolean(nextCursor) && failedCursor === nextCursor;

  const fetchNextPage = () => {
    if (!nextCursor || loading || error) return;
    setFailedCursor(undefined);
    query.fetchMore({ variables: { after: nextCursor } }).catch(() => setFailedCursor(nextCursor));
  };

  const onEndReached = useEndReached(loading, pages?.length ?? 0, fetchNextPage);
  const lookFurther = useEffectEvent(fetchNextPage);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each empty page has its own cursor
  useEffect(() => {
    if (isEmptySoFar && !hasFailedPage) lookFurther();
  }, [isEmptySoFar, hasFailedPage, nextCursor]);

  const shownState = () => {
    if (isRetrying) return 'loading';
    if (isEmptySoFar) return hasFailedPage ? 'failed' : 'loading';
    return state;
  };

  return {
    state: shownState(),
    sections: isShown ? sections : [],
    myProviderPages: isShown ? data?.selectedCalendarAvailabilities?.pages : undefined,
    retry: isEmptySoFar ? () => setFailedCursor(undefined) : retry,
    refresh,
    isRefreshing: isPulled && networkStatus === NetworkStatus.refetch,
    hasNextPage: isShown && Boolean(nextCursor),
    isFetchingMore: networkStatus === NetworkStatus.fetchMore,
    onEndReached,
    /** `onEndReached` fires only once, so a failed page is retried on the next scroll. */
    retryFailedPage: () => {
      if (hasFailedPage) fetchNextPage();
    },
  };
};
