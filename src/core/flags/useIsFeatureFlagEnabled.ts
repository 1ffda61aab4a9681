import { FeatureStatus, type RemoteConfigKeys } from './remoteSwitches';
import { useFeatureStatus } from './useFeatureStatus';

/** False while the flag is loading. */
export const useIsFeatureFlagEnabled = (key: RemoteConfigKeys, fallback = FeatureStatus.Disabled) =>
  useFeatureStatus(key, fallback) === FeatureStatus.Enabled;
