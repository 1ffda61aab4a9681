/*
 * Brings lab and imaging entries into one common shape, so that they can be sorted and shown
 * together.
 */
import { newestFirst } from '../../../formats';
import type {
  GetImagingResultListQuery,
  GetLabResultsListQuery,
} from '../../../queries/serviceLayer.generated';
import { type TestResultSummary, TestResultType } from './TestResult';

type LabItems = NonNullable<NonNullable<GetLabResultsListQuery['patient']>['labResults']>['items'];
type ImagingItems = NonNullable<NonNullable<GetImagingResultListQuery['patient']>['imagingResults']>['items'];

/** Both kinds in one list, newest first. A result without a date hasn't been released, and is left out. */
export const mergeAndSortResults = (
  labItems?: LabItems,
  imagingItems?: ImagingItems,
): TestResultSummary[] => {
  // Returning an empty array from flatMap drops the entry. A lab result without a description is
  // kept with an empty one.
  const labs = (labItems ?? []).flatMap(({ labResultId: id, description, portalPublishedDatetime: date }) =>
    date === null ? [] : { id, description: description ?? '', date, type: TestResultType.LAB },
  );
  // Imaging is stricter: an entry without an id or with a missing or empty description is dropped
  // as well.
  const images = (imagingItems ?? []).flatMap(
    ({ imagingResultId: id, documentDescription: description, createdDatetime: date }) =>
      !id || !description || date === null ? [] : { id, description, date, type: TestResultType.IMAGING },
  );
  return newestFirst([...labs, ...images], ({ date }) => date);
};
