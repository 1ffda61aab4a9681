import { useCallback, useEffect, useRef, useState } from 'react';

type Load<Data> = (signal: AbortSignal) => Promise<Data>;

interface Settled<Data> {
  /** Undefined again during a refetch. */
  load?: Load<Data>;
  data?: Data;
  error?: unknown;
}

const NOTHING = {};

/**
 * A request that isn't a GraphQL query, with a query's result. It is sent on mount, when `load` changes and on
 * `refetch`, and skipped without `load`. A newer request aborts the one before it.
 *
 * While a request runs, the result of the last one stays; if it fails, the last data stay beside the error. Without
 * `keepsLast` each request starts with no result.
 */
export const useRequest = <Data>(load?: Load<Data>, { keepsLast = true } = {}) => {
  const [settled, setSettled] = useState<Settled<Data>>(NOTHING);
  const latest = useRef<AbortController>(undefined);

  const refetch = useCallback(async () => {
    latest.current?.abort();
    if (!load) return setSettled(NOTHING);
    const request = new AbortController();
    latest.current = request;
    setSettled(last => (last.load ? { data: last.data, error: last.error } : last));
    const outcome = await load(request.signal).then(
      data => ({ data }),
      error => ({ error }),
    );
    if (!request.signal.aborted)
      setSettled(last => ({ data: keepsLast ? last.data : undefined, ...outcome, load }));
  }, [load, keepsLast]);

  useEffect(() => {
    void refetch();
    return () => latest.current?.abort();
  }, [refetch]);

  const loading = load !== undefined && settled.load !== load;
  const { data, error }: Settled<Data> = load && (keepsLast || !loading) ? settled : NOTHING;
  return { data, error, loading, refetch };
};
