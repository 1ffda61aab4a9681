import { FeatureStatus, type RemoteConfigKeys } from './remoteSwitches';
import { useFeatureStatus } from './useFeatureStatus';

/** False until the switch has been read. */
export const useIsFeatureFlagEnabled = (key: RemoteConfigKeys, fallback = FeatureStatus.Disabled) =>
  useFeatureStatus(key, fallback) === FeatureStatus.Enabled;
