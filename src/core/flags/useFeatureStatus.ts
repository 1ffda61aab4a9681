import { useEffect, useState } from 'react';
import { type FeatureStatus, getRemoteConfigFeatureFlags, type RemoteConfigKeys } from './remoteSwitches';

/** Fetches a remote flag once per mount. Undefined while loading. */
export const useFeatureStatus = (key: RemoteConfigKeys, fallback: FeatureStatus) => {
  const [status, setStatus] = useState<FeatureStatus>();

  useEffect(() => {
    let isCurrent = true;
    getRemoteConfigFeatureFlags(key, fallback).then(read => {
      if (isCurrent) setStatus(read);
    });
    return () => {
      isCurrent = false;
    };
  }, [key, fallback]);

  return status;
};
