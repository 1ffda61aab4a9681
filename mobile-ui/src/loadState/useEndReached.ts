import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * A list's `onEndReached`, which fetches the next page unless the query is loading. New rows appear shortly before it stops
 * loading, and the list reports their end only once: if it does so in between, the page is fetched afterwards.
 */
export const useEndReached = (isLoading: boolean, rowCount: number, fetchNextPage: () => void) => {
  const earlyEnd = useRef(0);
  const fetchLate = useEffectEvent(() => {
    if (earlyEnd.current && earlyEnd.current === rowCount) fetchNextPage();
    earlyEnd.current = 0;
  });

  useEffect(() => {
    if (!isLoading) fetchLate();
  }, [isLoading]);

  return () => {
    if (isLoading) earlyEnd.current = rowCount;
    else fetchNextPage();
  };
};
