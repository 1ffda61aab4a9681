import { useEffect, useState } from 'react';
import { isFresh } from '../client/expiryMarks';

/** "cache-first" until the mark under the key has been read; "network-only" when there is none or it has passed. */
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
