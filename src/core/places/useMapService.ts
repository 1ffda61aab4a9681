import { useEffect, useState } from 'react';
import { fetchChecked } from './mapService';

interface Settled<Data> {
  url: string;
  response?: Data;
  error?: unknown;
}

/**
 * Fetches from the map service; an empty URL skips the request. While `loading`, the previous result may
 * still be returned. Responses to an outdated URL are dropped.
 */
export const useMapService = <Data>(url: string) => {
  const [settled, setSettled] = useState<Settled<Data>>({ url: '' });
  const loading = settled.url !== url;

  useEffect(() => {
    if (!url) {
      setSettled({ url });
      return;
    }
    const request = new AbortController();
    const keep = (outcome: Omit<Settled<Data>, 'url'>) =>
      request.signal.aborted || setSettled({ url, ...outcome });
    fetchChecked<Data>(url, request.signal).then(
      response => keep({ response }),
      error => keep({ error }),
    );
    return () => request.abort();
  }, [url]);

  return {
    response: url ? settled.response : undefined,
    loading: Boolean(url) && loading,
    ...(!loading && 'error' in settled ? { hasError: true, error: settled.error } : { hasError: false }),
  };
};
