import { useEffect, useState } from 'react';
import { FeatureStatus, getRemoteConfigFeatureFlags, type RemoteConfigKeys } from './remoteSwitches';

/** False until the switch has been read. */
export const useIsFeatureFlagEnabled = (key: RemoteConfigKeys, fallback = FeatureStatus.Disabled) => {
  const [isEnabled, setIsEnabled] = useState(false);

  useEffect(() => {
    let isCurrent = true;
    getRemoteConfigFeatureFlags(key, fallback).then(status => {
      if (isCurrent) setIsEnabled(status === FeatureStatus.Enabled);
    });
    return () => {
      isCurrent = false;
    };
  }, [key, fallback]);

  return isEnabled;
};
