import { useApp, type VisitsFeatureData } from '../../contract';

/** What the host opened the feature with; nothing where it gave the name alone. */
export const useVisitsFeatureData = (): VisitsFeatureData => {
  const { requestedFeature } = useApp();
  return (typeof requestedFeature === 'object' && (requestedFeature.data as VisitsFeatureData)) || {};
};
