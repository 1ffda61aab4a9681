import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { FeatureStatus, getRemoteConfigFeatureFlags, RemoteConfigKeys } from '#/core/flags/remoteSwitches';

const KEYS = [
  RemoteConfigKeys.TEST_RESULTS,
  RemoteConfigKeys.DOCUMENTS,
  RemoteConfigKeys.IMMUNIZATION,
  RemoteConfigKeys.CARE_SUMMARIES,
  RemoteConfigKeys.MEDICATION,
];

const isEnabled = async (key: RemoteConfigKeys) =>
  (await getRemoteConfigFeatureFlags(key, FeatureStatus.Enabled)) === FeatureStatus.Enabled;

/**
 * Which sections of the record are enabled, undefined until that is known. The flags are refetched whenever the
 * tab gains focus.
 */
export const useRecordSwitches = () => {
  const [enabled, setEnabled] = useState<RemoteConfigKeys[]>();

  useFocusEffect(
    useCallback(() => {
      let isCurrent = true;
      Promise.all(KEYS.map(isEnabled)).then(flags => {
        if (isCurrent) setEnabled(KEYS.filter((_, at) => flags[at]));
      });
      return () => {
        isCurrent = false;
      };
    }, []),
  );

  return enabled;
};
