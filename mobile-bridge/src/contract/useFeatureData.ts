import { useApp } from './AppContext';
import type { FeatureOptions } from './bridgeParams';

/** What the host sent along with the requested feature; nothing with one that it asked for by its plain name. */
export const useFeatureData = <Data extends NonNullable<FeatureOptions['data']>>() => {
  const { requestedFeature } = useApp();
  return typeof requestedFeature === 'string' ? undefined : (requestedFeature.data as Data | undefined);
};
