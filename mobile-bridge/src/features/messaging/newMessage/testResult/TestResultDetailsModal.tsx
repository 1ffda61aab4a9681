/*
 * Shows a test result in a tall sheet, with its details first and its document on request. Both
 * views take turns inside the same sheet, each with its own header: closing leaves the sheet,
 * while back returns from the document to the details. The document comes from a stored page if
 * there is one and is otherwise a report created from the details. It is made on the first request
 * and then kept until the sheet closes or another result is shown.
 */
import { PdfFrame } from '@wren/device';
import { useToast } from '@wren/mobile-ui';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { AnalyticSegmentSource } from '../../../../analytics/vocabulary';
import { HeaderCloseButton } from '../../../../chrome/HeaderCloseButton';
import { HeaderControl } from '../../../../chrome/HeaderControl';
import { HeaderDefault } from '../../../../chrome/HeaderDefault';
import { withScrollAnimation } from '../../../../chrome/ScrollAnimation';
import { useApp } from '../../../../contract';
import { openFileViewer } from '../../../../documents';
import { TallSheet } from '../../../../panels/TallSheet';
import { getBackIcon } from '../../../../pictures';
import { TestResultsDetailContent } from '../../../testResults/detail/TestResultsDetailContent';
import type { TestResultSummary } from '../../../testResults/records/TestResult';
import { useCreateReport } from '../../../testResults/records/useCreateReport';
import { useTestResultDetails } from '../../../testResults/records/useTestResultDetails';

interface ResultProps {
  testResult: TestResultSummary;
  onClose: () => void;
}

/**
 * "data:image/png;base64,AAAA" gives "image/png".
 */
const getContentType = (dataUrl: string) => dataUrl.split(';base64,')[0].replace('data:', '');

const Result = withScrollAnimation(({ testResult, onClose }: ResultProps) => {
  const { t } = useTranslation('messaging');
  const { appContext } = useApp();
  const toast = useToast();
  const createReport = useCreateReport(testResult);
  const { details, storedPage, loading, error, isDownloadable } = useTestResultDetails(testResult);
  const [showsDocument, setShowsDocument] = useState(false);
  // The address of the prepared document, undefined until the first one is ready. It outlives a
  // return to the details, so opening the document again is immediate.
  const [file, setFile] = useState<string>();
  const title = testResult.description;

  // Shared by the preparation of the file and by both viewers, so a failure at either stage shows
  // a toast and brings the patient back to the details.
  const fail = () => {
    toast.show('An unknown error occurred.');
    setShowsDocument(false);
  };

  // The view switches before the file exists, so that the loading indicator is visible during the
  // wait.
  const openDocument = async () => {
    setShowsDocument(true);
    if (file) return;
    // A stored page takes priority over the details, and document() below relies on the same order
    // to tell the content type.
    if (storedPage) setFile(await openFileViewer(title, storedPage, fail, false));
    else if (details) setFile(await createReport(details, fail, false));
  };

  const document = () => {
    if (!file) return <ActivityIndicator aria-label="Loading" style={styles.fill} />;
    // A stored page names its own type in its data URL. A report made from the details has no such
    // prefix and is treated as a PDF.
    const contentType = storedPage ? getContentType(storedPage) : 'application/pdf';
    if (contentType.includes('image'))
      return (
        <Image
          accessibilityLabel={title}
          source={{ uri: file }}
          resizeMode="contain"
          onError={fail}
          style={styles.fill}
        />
      );
    // The comparison is exact here but loose for images, so "image/png" and "image/jpeg" both
    // reach the image branch above.
    if (contentType === 'application/pdf')
      return <PdfFrame title={title} address={file} onError={fail} style={styles.fill} />;
  };

  // Only the return value depends on this flag; the hooks above run in both views, so the loaded
  // details and the file survive the switch.
  if (showsDocument) {
    return (
      <>
        <HeaderDefault
          title={title}
          isTitleFixed
          left={
            <HeaderControl
              name={t('back')}
              testID="back-button"
              icon={getBackIcon(appContext)}
              size={24}
              onPress={() => setShowsDocument(false)}
            />
          }
        />
        <View style={styles.fill}>{document()}</View>
      </>
    );
  }
  return (
    <>
      <HeaderDefault title={title} left={<HeaderCloseButton testID="close-button" onPress={onClose} />} />
      <View style={styles.fill}>
        <TestResultsDetailContent
          testResult={testResult}
          data={details}
          isLoading={loading}
          error={error}
          canDownloadResults={isDownloadable}
          source={AnalyticSegmentSource.N_A}
          showNegativeResultGuide={false}
          onPress={openDocument}
        />
      </View>
    </>
  );
});

/**
 * The type is part of the key because a lab and an imaging result can have the same id. The footer
 * sits outside the condition and isn't remounted with the result, and an empty view fills the
 * space above it while the sheet is hidden.
 */
export const TestResultDetailsModal = ({
  visible,
  footer,
  testResult,
  onClose,
}: ResultProps & { visible: boolean; footer: ReactNode }) => (
  <TallSheet title={testResult.description} visible={visible} onRequestClose={onClose}>
    {/* Remounted for each result and each opening, so that a file is never reused for another result. */}
    {visible ? (
      <Result key={`${testResult.type} ${testResult.id}`} testResult={testResult} onClose={onClose} />
    ) : (
      <View style={styles.fill} />
    )}
    {footer}
  </TallSheet>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
