/*
 * Turns the loading state of one result into what the user sees: a placeholder, a full error
 * screen, or the scrollable result. Details and an error can arrive together when only a part
 * failed, in which case the result is shown with a notice above it. The error also reaches the
 * review notice, which then avoids claiming that a review is missing.
 */
import type { ErrorLike } from '@apollo/client';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import type { AnalyticSegmentSource } from '../../../analytics';
import { Title, TitleContainer, useScrollAnimationHandler } from '../../../chrome';
import { AppContextType, useApp } from '../../../contract';
import { dateFormats, formatDate } from '../../../formats';
import { ErrorScreen, MissingPartNotice } from '../../../panels';
import { getAnalytes, getDepartmentBrand } from '../records/resultRules';
import type { ResultDetails, TestResultSummary } from '../records/TestResult';
import { LoadingResult } from './LoadingResult';
import { LabResultDetails, NegativeResultGuide, TestResultsHeader, ViewPdfButton } from './sections';
import { TestResultReviewNotice } from './TestResultReviewNotice';

interface TestResultsDetailContentProps {
  testResult: TestResultSummary;
  /** The lab or imaging details. */
  data?: ResultDetails;
  /**
   * Counts as true when left out, so a caller that passes only data keeps seeing the placeholder.
   */
  isLoading?: boolean;
  error?: ErrorLike;
  canDownloadResults: boolean;
  source: AnalyticSegmentSource;
  showNegativeResultGuide: boolean;
  /** The handler of "View results in PDF". */
  onPress: () => void;
}

/** The body of one result. It needs `withScrollAnimation` on its screen. */
export const TestResultsDetailContent = ({
  testResult,
  data,
  isLoading = true,
  error,
  canDownloadResults,
  source,
  showNegativeResultGuide,
  onPress,
}: TestResultsDetailContentProps) => {
  const isKestrel = useApp().appContext === AppContextType.kestrel;
  const onScroll = useScrollAnimationHandler();

  // Runs as an effect on error, so the same error object is logged once and not again on each
  // render.
  useEffect(() => {
    if (error) console.log('Error fetching test result details', `${error.name}: ${error.message}`);
  }, [error]);

  // Shared by both returns below, so the heading stays while the content under it changes.
  const title = (
    <TitleContainer>
      <Title text={testResult.description} />
    </TitleContainer>
  );

  if (!data || isLoading) {
    // Without data, an error shows the error screen even if isLoading is still true. Finishing
    // with neither data nor error counts as a failure too. Data that is present while isLoading is
    // true gives the placeholder.
    const hasFailed = !data && (error || !isLoading);
    return (
      <>
        {title}
        {hasFailed ? <ErrorScreen error={error} source={source} /> : <LoadingResult type={testResult.type} />}
      </>
    );
  }
  // An imaging result has no analytes, so getAnalytes yields an empty list and the details section
  // shows only its heading.
  return (
    <ScrollView onScroll={onScroll} scrollEventThrottle={5} showsVerticalScrollIndicator={false}>
      {title}
      {error && (
        <MissingPartNotice text="A part of this result could not be loaded. Please try again later." />
      )}
      <TestResultsHeader
        providerName={data.provider?.displayName}
        formattedDate={formatDate(testResult.date, dateFormats.fullDate)}
        labDepartmentBrand={getDepartmentBrand(data)}
      />
      <TestResultReviewNotice details={data} isIncomplete={Boolean(error)} source={source} />
      <LabResultDetails analytes={getAnalytes(data)} />
      {isKestrel && showNegativeResultGuide && <NegativeResultGuide />}
      {canDownloadResults && <ViewPdfButton onPress={onPress} />}
    </ScrollView>
  );
};
