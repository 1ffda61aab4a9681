import { useCallback, useState } from 'react';

/** A query's `refetch`, and whether it is under way. */
export const useRefetching = <Args extends unknown[], Answer>(send: (...args: Args) => Promise<Answer>) => {
  const [refetching, setRefetching] = useState(false);
  const refetch = useCallback(
    async (...args: Args) => {
      setRefetching(true);
      try {
        return await send(...args);
      } finally {
        setRefetching(false);
      }
    },
    [send],
  );
  return { refetch, refetching };
};
