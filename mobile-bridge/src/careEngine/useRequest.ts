import { useEffect, useMemo, useState } from 'react';

interface Settled<Data> {
  request?: object;
  data?: Data;
  hasFailed?: boolean;
}

/**
 * Sends the request on mount, when `load` changes and on `refetch`; skips it without `load`. The latest
 * request wins. A failure keeps the previous data, and the error stays until a request succeeds.
 */
export const useRequest = <Data>(load: (() => Promise<Data>) | undefined) => {
  const [attempt, setAttempt] = useState(0);
  const request = useMemo(() => load && { load, attempt }, [load, attempt]);
  const [settled, setSettled] = useState<Settled<Data>>({});

  useEffect(() => {
    if (!request) return;
    let isCurrent = true;
    request.load().then(
      data => isCurrent && setSettled({ request, data }),
      () => isCurrent && setSettled(({ data }) => ({ request, data, hasFailed: true })),
    );
    return () => {
      isCurrent = false;
    };
  }, [request]);

  return {
    data: request && settled.data,
    hasFailed: Boolean(request && settled.hasFailed),
    loading: request !== undefined && settled.request !== request,
    refetch: () => setAttempt(count => count + 1),
  };
};
