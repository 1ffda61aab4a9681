import { useCallback, useLayoutEffect, useRef, useState } from 'react';

/**
 * Wraps a `refetch` for a button or a pull to refresh. `retry` is stable, doesn't forward a press event as
 * variables, and never rejects: the failure is in the request's own result.
 */
export const useRetry = (refetch: () => unknown) => {
  const [pendingCount, setPendingCount] = useState(0);
  const latestRefetch = useRef(refetch);
  useLayoutEffect(() => {
    latestRefetch.current = refetch;
  });

  const retry = useCallback(async () => {
    setPendingCount(count => count + 1);
    try {
      await latestRefetch.current();
    } catch {
      // The request's result holds the error.
    }
    setPendingCount(count => count - 1);
  }, []);

  return { retry, isRetrying: pendingCount > 0 };
};
