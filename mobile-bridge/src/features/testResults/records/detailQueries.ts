/*
 * Wraps the detail and page queries in hooks. The two detail hooks can both be called for the same
 * result, as the hook rules require, because each skips itself when the type is not its own.
 */
import { type OptionsOf, useGraphQLQuery } from '../../../queries';
import { type TestResultSummary, TestResultType } from './TestResult';
import {
  imagingDetailsQuery,
  imagingResultPageQuery,
  labDetailsQuery,
  labResultPageQuery,
} from './testResults.serviceLayer';

// A query that becomes skipped keeps its last data, which would be another result's.

export const useLabDetails = (
  { id, type }: TestResultSummary,
  options?: OptionsOf<typeof labDetailsQuery>,
) => {
  // An explicit skip from the caller replaces the type check altogether, even when it is false.
  const skip = options?.skip ?? type !== TestResultType.LAB;
  // The order matters: options may replace the variables, but the skip worked out above comes last
  // and wins.
  const result = useGraphQLQuery(labDetailsQuery, { variables: { labResultId: id }, ...options, skip });
  return { ...result, labDetails: (!skip && result.data?.patient?.labResult) || undefined };
};

export const useImagingDetails = (
  { id, type }: TestResultSummary,
  options?: OptionsOf<typeof imagingDetailsQuery>,
) => {
  const skip = options?.skip ?? type !== TestResultType.IMAGING;
  const result = useGraphQLQuery(imagingDetailsQuery, {
    variables: { imagingResultId: id },
    ...options,
    skip,
  });
  return { ...result, imagingDetails: (!skip && result.data?.patient?.imagingResult) || undefined };
};

/**
 * The page hooks have no default skip or variables; the caller supplies both.
 */
export const useLabResultPage = (options: OptionsOf<typeof labResultPageQuery>) =>
  useGraphQLQuery(labResultPageQuery, options);

export const useImagingResultPage = (options: OptionsOf<typeof imagingResultPageQuery>) =>
  useGraphQLQuery(imagingResultPageQuery, options);
