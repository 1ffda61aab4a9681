import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { HeaderDefault, RootView, withScrollAnimation } from '../../../chrome';
import { useApp, useAppActions } from '../../../contract';
import { ConnectAccountErrorScreen, checkAccountError, LargeTitle, useHeaderTitle } from '../../../panels';
import type { TestResultSummary } from '../records/TestResult';
import { useTestResults } from '../records/useTestResults';
import { type TestResultsRouteParams, TestResultsStackRoutes } from '../routes';
import { TestResultsListView } from './TestResultsListView';

const TRACE = 'test_results_list_screen_loading';
const source = AnalyticSegmentSource.myHealth;

export const TestResultsListScreen = withScrollAnimation(() => {
  const { appContext } = useApp();
  const { startManualTracking, stopManualTracking } = useAppActions();
  const navigation = useNavigation<NavigationProp<TestResultsRouteParams>>();
  const recordEvent = useAnalytics();
  const title = useHeaderTitle();

  startManualTracking(TRACE);
  const { data, loading, error } = useTestResults();
  stopManualTracking(TRACE);

  useEffect(() => {
    recordEvent(AnalyticEventName.viewTestResults, { source });
  }, [recordEvent]);

  const openResult = (testResult: TestResultSummary) =>
    navigation.navigate(TestResultsStackRoutes.TestResultsDetailScreen, { testResult, source });

  return (
    <RootView>
      <HeaderDefault title={title} />
      {checkAccountError(appContext, error) ? (
        <>
          <LargeTitle />
          <ConnectAccountErrorScreen />
        </>
      ) : (
        <TestResultsListView testResults={data} loading={loading} error={error} onItemPress={openResult} />
      )}
    </RootView>
  );
});
