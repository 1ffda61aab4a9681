import { useFeatureData, type VisitsFeatureData } from '../../contract';

/** The feature data from the host; empty if it passed only the name. */
export const useVisitsFeatureData = () => useFeatureData<VisitsFeatureData>() ?? {};
