import { useEffect, useState } from 'react';
import { getJson } from './getJson';

/** Fetches JSON from a URL that the caller can change. An empty URL skips the request. */
export const useFetch = <Data extends object>(initialAddress: string, initialData = {} as Data) => {
  const [address, setAddress] = useState(initialAddress);
  const [answer, setAnswer] = useState({ address: '', data: initialData, error: false });
  const isPresent = answer.address === address;

  useEffect(() => {
    setAnswer(last => ({ ...last, address: '', error: false }));
    if (!address) return;
    const request = new AbortController();
    const keep = (change: { data: Data } | { error: true }) =>
      request.signal.aborted || setAnswer(last => ({ ...last, ...change, address }));
    getJson<Data>(address, request.signal).then(
      data => keep({ data }),
      () => keep({ error: true }),
    );
    return () => request.abort();
  }, [address]);

  return [{ data: answer.data, error: answer.error, loading: !isPresent }, setAddress] as const;
};
