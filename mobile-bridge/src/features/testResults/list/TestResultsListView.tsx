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
  RecordList,
  RowsLoading,
} from '../../../panels';
import { showSomethingWentWrongError } from '../../../queries';
import type { TestResultSummary } from '../records/TestResult';
import { TestResultsImageAssets } from '../TestResultsImageAssets';
import { MissingResultsNotice } from './MissingResultsNotice';
import { TestResultsListItem } from './TestResultsListItem';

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

  const header = (
    <>
      <LargeTitle />
      {isWren && testResults.length > 0 && <LiveChatBannerView />}
    </>
  );

  if (loading) {
    return (
      <>
        {header}
        <RowsLoading testID="test-results-loading" />
      </>
    );
  }
  if (showSomethingWentWrongError(error, testResults)) {
    return (
      <>
        {header}
        <ErrorScreen error={error} source={AnalyticSegmentSource.viewTestResults} />
      </>
    );
  }
  return (
    <RecordList
      data={testResults}
      keyExtractor={({ type, id }) => `${type}-${id}`}
      renderItem={({ item }) => <TestResultsListItem testResult={item} onPress={() => onItemPress(item)} />}
      ListHeaderComponent={
        <>
          {header}
          {error && <MissingResultsNotice />}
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
