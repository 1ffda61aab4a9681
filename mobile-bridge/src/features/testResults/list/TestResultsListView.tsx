/*
 * Shows the list in one of its states: loading, failed, empty or filled. The checks run in that
 * order, so each one can rely on the earlier ones having been ruled out. The same header is used
 * throughout, which keeps the title in place as the state changes.
 */
import type { ErrorLike } from '@apollo/client';
import { getSpaceFromToken, themedStyles, useTheme } from '@wren/mobile-ui';
import { StyleSheet } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { AppContextType, useApp } from '../../../contract';
import {
  ErrorScreen,
  LargeTitle,
  ListEmpty,
  LiveChatBannerView,
  MissingPartNotice,
  RecordList,
  RowsLoading,
} from '../../../panels';
import type { TestResultSummary } from '../records/TestResult';
import { TestResultsImageAssets } from '../TestResultsImageAssets';
import { TestResultsListItem } from './TestResultsListItem';

/** Labs and imaging load separately. When one of them fails, the other must not pass for the whole list. */
export const MISSING_RESULTS = 'Some results could not be loaded. Please try again later.';

interface TestResultsListViewProps {
  testResults: TestResultSummary[];
  loading: boolean;
  error?: ErrorLike;
  onItemPress: (testResult: TestResultSummary) => void;
}

export const TestResultsListView = ({
  testResults,
  loading,
  error,
  onItemPress,
}: TestResultsListViewProps) => {
  const isWren = useApp().appContext === AppContextType.wren;
  const styles = getStylesWithTheme(useTheme().theme);

  // The chat banner needs at least one result, so in Wren it stays away from the error screen and
  // the empty list.
  const header = (
    <>
      <LargeTitle />
      {isWren && testResults.length > 0 && <LiveChatBannerView />}
    </>
  );

  // Comes first, so results that have already arrived are held back until loading ends and the
  // user does not take half a list for all of it.
  if (loading) {
    return (
      <>
        {header}
        <RowsLoading testID="test-results-loading" />
      </>
    );
  }
  // The full error screen is only for a failure that left nothing to show. With at least one
  // result, the rows are kept and the notice in the list header tells of the gap. "No test
  // results" therefore appears only when there was no error.
  if (error && testResults.length === 0) {
    return (
      <>
        {header}
        <ErrorScreen error={error} source={AnalyticSegmentSource.viewTestResults} />
      </>
    );
  }
  // The key includes the type because ids can repeat across kinds: lab 7 and imaging 7 become
  // "lab-7" and "imaging-7".
  return (
    <RecordList
      data={testResults}
      keyExtractor={({ type, id }) => `${type}-${id}`}
      renderItem={({ item }) => <TestResultsListItem testResult={item} onPress={() => onItemPress(item)} />}
      ListHeaderComponent={
        <>
          {header}
          {error && <MissingPartNotice text={MISSING_RESULTS} />}
        </>
      }
      ListEmptyComponent={
        <ListEmpty
          title="No test results"
          content="Reach out to a member of your care team if you're missing something that should be here. "
          iconWren={<TestResultsImageAssets.NoTestResultsWren />}
          iconKestrel={<TestResultsImageAssets.NoTestResultsKestrel />}
        />
      }
      contentContainerStyle={styles.content}
    />
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    content: { paddingBottom: getSpaceFromToken(spacing['space-120']) },
  }),
);
