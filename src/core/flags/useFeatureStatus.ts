import { useEffect, useState } from 'react';
import {
  type FeatureStatus,
  getRemoteConfigFeatureFlags,
  lastFeatureStatus,
  type RemoteConfigKeys,
} from './remoteSwitches';

/**
 * Fetches a remote flag once per mount, and returns what it was last until then: a part of the screen that
 * appears late pushes the others away. Undefined while the flag loads for the first time.
 */
export const useFeatureStatus = (key: RemoteConfigKeys, fallback: FeatureStatus) => {
  const [status, setStatus] = useState(() => lastFeatureStatus(key));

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
