import { useFeatureData, type VisitsFeatureData } from '../../contract';

/** What the host opened the feature with; nothing where it gave the name alone. */
export const useVisitsFeatureData = () => useFeatureData<VisitsFeatureData>() ?? {};
