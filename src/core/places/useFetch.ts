import { useEffect, useState } from 'react';
import { getJson } from './getJson';

/** Fetches JSON from a URL that the caller can change. An empty URL skips the request. */
export const useFetch = <Data extends object>(initialAddress: string, initialData = {} as Data) => {
  const [address, setAddress] = useState(initialAddress);
  const [settled, setSettled] = useState({ address: '', data: initialData, error: false });
  const isPresent = settled.address === address;

  useEffect(() => {
    setSettled(last => ({ ...last, address: '', error: false }));
    if (!address) return;
    const request = new AbortController();
    const keep = (change: { data: Data } | { error: true }) =>
      request.signal.aborted || setSettled(last => ({ ...last, ...change, address }));
    getJson<Data>(address, request.signal).then(
      data => keep({ data }),
      () => keep({ error: true }),
    );
    return () => request.abort();
  }, [address]);

  return [{ data: settled.data, error: settled.error, loading: !isPresent }, setAddress] as const;
};
