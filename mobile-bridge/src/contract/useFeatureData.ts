import { useApp } from './AppContext';
import type { FeatureOptions } from './bridgeParams';

/** The data that the host passed with the feature; undefined if it passed only the name. */
export const useFeatureData = <Data extends NonNullable<FeatureOptions['data']>>() => {
  const { requestedFeature } = useApp();
  return typeof requestedFeature === 'string' ? undefined : (requestedFeature.data as Data | undefined);
};
