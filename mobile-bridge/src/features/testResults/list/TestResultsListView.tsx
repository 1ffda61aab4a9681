import type { ErrorLike } from '@apollo/client';
import { getSpaceFromToken, themedStyles, useTheme, WuiList, WuiSkeleton } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { Title, TitleContainer, useScrollAnimationHandler } from '../../../chrome';
import { AppContextType, useApp } from '../../../contract';
import { ErrorScreen, ListEmpty, LiveChatBannerView, useHeaderTitle } from '../../../panels';
import { showSomethingWentWrongError } from '../../../queries';
import type { TestResultSummary } from '../records/TestResult';
import { TestResultsImageAssets } from '../TestResultsImageAssets';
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
  const title = useHeaderTitle();
  const onScroll = useScrollAnimationHandler();

  const header = (
    <>
      <TitleContainer>
        <Title text={title} />
      </TitleContainer>
      {isWren && testResults.length > 0 && <LiveChatBannerView />}
    </>
  );

  if (loading) {
    return (
      <>
        {header}
        <View role="progressbar" aria-label="Loading" style={styles.skeleton}>
          <WuiSkeleton.List variant="icon" />
        </View>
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
    <WuiList
      data={testResults}
      keyExtractor={({ type, id }) => `${type}-${id}`}
      renderItem={({ item }) => <TestResultsListItem testResult={item} onPress={() => onItemPress(item)} />}
      dividerStyle="dividerOnlyleftMargin"
      ListHeaderComponent={header}
      ListEmptyComponent={
        <ListEmpty
          title="No test results"
          content="Reach out to a member of your care team if you're missing something that should be here. "
          iconWren={<TestResultsImageAssets.NoTestResultsWren />}
          iconKestrel={<TestResultsImageAssets.NoTestResultsKestrel />}
        />
      }
      onScroll={onScroll}
      scrollEventThrottle={5}
      contentContainerStyle={styles.content}
    />
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    skeleton: { padding: getSpaceFromToken(spacing['space-100']) },
    content: { paddingBottom: getSpaceFromToken(spacing['space-120']) },
  }),
);
