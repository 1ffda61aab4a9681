/*
 * Connects one result, passed in by the route, to its details, its document and its analytics. The
 * hook loads the details and any stored page, and the content component draws them. The header's
 * Share button and the PDF button in the content both appear only when isDownloadable is set. Both
 * lead to the same opening step and differ in the event they record.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { getSpaceFromToken, themedStyles, useTheme, useToast, WuiText } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { AnalyticEventName, useAnalytics } from '../../../analytics';
import { HeaderDefault, RootView, withScrollAnimation } from '../../../chrome';
import { openFileViewer } from '../../../documents';
import { hasPositiveOrNegativeValue } from '../records/resultRules';
import { useCreateReport } from '../records/useCreateReport';
import { useTestResultDetails } from '../records/useTestResultDetails';
import type { TestResultsRouteParams } from '../routes';
import { TestResultsDetailContent } from './TestResultsDetailContent';

/**
 * Keyed by the values of TestResultType, so a new type needs an entry here. Being outside the
 * component, the inner objects keep their identity between renders, which the view effect relies
 * on.
 */
const eventsByType = {
  lab: {
    view: AnalyticEventName.viewIndividualLab,
    openPage: AnalyticEventName.viewLabAttachment,
    openReport: AnalyticEventName.viewLabPDF,
    share: AnalyticEventName.shareLabResult,
  },
  imaging: {
    view: AnalyticEventName.viewIndividualImage,
    openPage: AnalyticEventName.viewImagingAttachment,
    openReport: AnalyticEventName.viewImagingPDF,
    share: AnalyticEventName.shareImagingResult,
  },
};

/**
 * The wrapper provides the scroll animation that the content's scroll handler depends on.
 */
export const TestResultsDetailScreen = withScrollAnimation(() => {
  const { testResult, source } =
    useRoute<RouteProp<TestResultsRouteParams, 'TestResultsDetailScreen'>>().params;
  const styles = getStylesWithTheme(useTheme().theme);
  const toast = useToast();
  const recordEvent = useAnalytics();
  const createReport = useCreateReport(testResult);
  const { details, storedPage, loading, error, isDownloadable } = useTestResultDetails(testResult);
  const events = eventsByType[testResult.type];

  // Records the view once for a given result type and source, not on each render. It does not wait
  // for the details, so a result that fails to load still counts as viewed.
  useEffect(() => {
    recordEvent(events.view, { source });
  }, [events, source, recordEvent]);

  // A stored page takes precedence over a generated report. With neither a page nor details,
  // nothing is opened. Both ways get the same showError callback, so a failure reads the same to
  // the user.
  const openTestResultAttachment = () => {
    const showError = () => toast.show('An unknown error occurred.');
    if (storedPage) openFileViewer(testResult.description, storedPage, showError);
    else if (details) createReport(details, showError);
  };

  const share = () => {
    openTestResultAttachment();
    recordEvent(events.share, { source });
  };

  const view = () => {
    openTestResultAttachment();
    // Uses the same test as the opening step, so the event names what was opened: a lab result
    // with a stored page records viewLabAttachment, one without records viewLabPDF.
    recordEvent(storedPage ? events.openPage : events.openReport, { source });
  };

  // The guide is requested when some analyte's whole value is "positive" or "negative" in any
  // letter case. The content still limits it to Kestrel.
  return (
    <RootView>
      <HeaderDefault
        title={testResult.description}
        right={
          isDownloadable && (
            <Pressable role="button" onPress={share} style={styles.share}>
              <WuiText text="Share" textVariant="font-subheading-1" style={styles.shareText} />
            </Pressable>
          )
        }
      />
      <TestResultsDetailContent
        testResult={testResult}
        data={details}
        isLoading={loading}
        error={error}
        canDownloadResults={isDownloadable}
        source={source}
        showNegativeResultGuide={hasPositiveOrNegativeValue(details)}
        onPress={view}
      />
    </RootView>
  );
});

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    share: { justifyContent: 'center', paddingHorizontal: getSpaceFromToken(spacing['space-100']) },
    shareText: { fontWeight: '700', color: colors['color-icon-hover'] },
  }),
);
