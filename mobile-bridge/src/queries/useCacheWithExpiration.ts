import { useEffect, useState } from 'react';
import { isFresh } from '../client/expiryMarks';

/** "cache-first" while the key's expiry mark is loading; "network-only" if it is missing or expired. */
export const useCacheWithExpiration = (key: string) => {
  const [expired, setExpired] = useState<string>();

  useEffect(() => {
    let isCurrent = true;
    isFresh(key).then(fresh => {
      if (isCurrent) setExpired(fresh ? undefined : key);
    });
    return () => {
      isCurrent = false;
    };
  }, [key]);

  return expired === key ? 'network-only' : 'cache-first';
};
