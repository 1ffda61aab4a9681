import { useRequest } from '@wren/mobile-ui/src/loadState/useRequest';
import { useMemo } from 'react';
import { fetchChecked } from './mapService';

/** Fetches from the map service; an empty URL skips the request. While `loading`, the last response stays. */
export const useMapService = <Data>(url: string) => {
  const load = useMemo(
    () => (url ? (signal: AbortSignal) => fetchChecked<Data>(url, signal) : undefined),
    [url],
  );
  const { data, error, loading } = useRequest(load);
  const hasError = Boolean(error) && !loading;
  return {
    // After a failure nothing older: it would be another place.
    response: error ? undefined : data,
    loading,
    hasError,
    error: hasError ? error : undefined,
  };
};
