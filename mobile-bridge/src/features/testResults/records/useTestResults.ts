/*
 * Runs the lab and imaging queries side by side and merges whatever each has returned. One slow or
 * failed query doesn't hold back the other's results, so data can be present along with loading or
 * an error.
 */
import { useMemo } from 'react';
import { type OptionsOf, useGraphQLQuery } from '../../../queries';
import { mergeAndSortResults } from './mergeAndSortResults';
import { imagingResultsQuery, labResultsQuery } from './testResults.serviceLayer';

interface TestResultsOptions {
  labResultsOptions?: OptionsOf<typeof labResultsQuery>;
  imagingResultsOptions?: OptionsOf<typeof imagingResultsQuery>;
}

/** The lab and imaging results that have loaded so far, newest first. */
export const useTestResults = (options?: TestResultsOptions | null) => {
  const labs = useGraphQLQuery(labResultsQuery, options?.labResultsOptions);
  const imaging = useGraphQLQuery(imagingResultsQuery, options?.imagingResultsOptions);
  const labItems = labs.data?.patient?.labResults?.items;
  const imagingItems = imaging.data?.patient?.imagingResults?.items;

  return {
    data: useMemo(() => mergeAndSortResults(labItems, imagingItems), [labItems, imagingItems]),
    loading: labs.loading || imaging.loading,
    error: labs.error ?? imaging.error,
    // Waits for both requests and resolves even if either fails, so a caller can't learn of a
    // failure from this promise.
    refetch: async () => {
      await Promise.allSettled([labs.refetch(), imaging.refetch()]);
    },
  };
};
