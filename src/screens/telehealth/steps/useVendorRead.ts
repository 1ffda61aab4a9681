import { resumeSigningIn } from '@wren/device';
import { useCallback, useEffect, useRef, useState } from 'react';

interface Read<Data> {
  data?: Data;
  loading: boolean;
  error?: unknown;
}

export const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

/** Runs `read` on mount, when it changes and on `refetch`. Only the latest run's result is used. */
export const useVendorRead = <Data>(read: () => Promise<Data>) => {
  const [result, setResult] = useState<Read<Data>>({ loading: true });
  const latestRun = useRef(0);

  const refetch = useCallback(async () => {
    const run = ++latestRun.current;
    setResult({ loading: true });
    resumeSigningIn();
    const outcome = await read().then(
      data => ({ data }),
      error => ({ error }),
    );
    if (run === latestRun.current) setResult({ ...outcome, loading: false });
  }, [read]);

  useEffect(() => {
    void refetch();
  }, [refetch]);

  return { ...result, refetch };
};
