/*
 * Loads the details of a lab or imaging result, then its first stored page once the details name
 * one. All four query hooks run on each render, and the result's type decides whose loading state,
 * error and page count. The report is downloadable only after that loading ends.
 */
import { useImagingDetails, useImagingResultPage, useLabDetails, useLabResultPage } from './detailQueries';
import { hasReportContent } from './resultRules';
import { type TestResultSummary, TestResultType } from './TestResult';

/** One result's details and, if there is one, its first stored page as a data URL. */
export const useTestResultDetails = (testResult: TestResultSummary) => {
  const isLab = testResult.type === TestResultType.LAB;
  const lab = useLabDetails(testResult);
  const imaging = useImagingDetails(testResult);
  const details = lab.labDetails ?? imaging.imagingDetails;

  const firstPageId = details?.pages?.[0]?.pageId;
  // Testing the type rather than truthiness lets a page id of 0 count as a page.
  const hasPage = typeof firstPageId === 'number';
  // The fallback 0 only satisfies the variables' type: without a page both page queries are
  // skipped.
  const pageId = firstPageId ?? 0;
  const labPage = useLabResultPage({
    variables: { labResultId: testResult.id, pageId },
    skip: !hasPage || !isLab,
  });
  const imagingPage = useImagingResultPage({
    variables: { imagingResultId: testResult.id, pageId },
    skip: !hasPage || isLab,
  });

  // Skipped queries are ignored: they keep an earlier result's data.
  const detailsQuery = isLab ? lab : imaging;
  const pageQuery = hasPage ? (isLab ? labPage : imagingPage) : undefined;
  const page = isLab ? labPage.data?.patient?.labResultPage : imagingPage.data?.patient?.imagingResultPage;
  // A false, null or empty page becomes undefined, which the download check below relies on.
  const storedPage = (hasPage && page) || undefined;
  const loading = detailsQuery.loading || Boolean(pageQuery?.loading);

  return {
    details,
    storedPage,
    loading,
    error: detailsQuery.error ?? pageQuery?.error,
    isDownloadable: !loading && (storedPage !== undefined || hasReportContent(details)),
  };
};
