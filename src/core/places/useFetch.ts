import { useRequest } from '@wren/mobile-ui/src/loadState/useRequest';
import { useMemo, useState } from 'react';
import { getJson } from './getJson';

/** Fetches JSON from a URL that the caller can change. An empty URL skips the request, and keeps the last data. */
export const useFetch = <Data extends object>(initialAddress: string, initialData = {} as Data) => {
  const [address, setAddress] = useState(initialAddress);
  const [lastData, setLastData] = useState(initialData);
  const load = useMemo(
    () => (address ? (signal: AbortSignal) => getJson<Data>(address, signal) : undefined),
    [address],
  );
  const { data = lastData, error, loading } = useRequest(load);
  if (data !== lastData) setLastData(data);
  return [{ data, error: Boolean(error) && !loading, loading }, setAddress] as const;
};
