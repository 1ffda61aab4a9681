/*
 * Loads the merged list and decides between the account connection screen and the list itself.
 * Loading, partial failure and emptiness are left to the list view. A tapped row goes to the
 * detail screen together with the source.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics, useLoadingTrace } from '../../../analytics';
import { HeaderDefault, RootView, withScrollAnimation } from '../../../chrome';
import { useApp } from '../../../contract';
import { ConnectAccountErrorScreen, checkAccountError, LargeTitle, useHeaderTitle } from '../../../panels';
import type { TestResultSummary } from '../records/TestResult';
import { useTestResults } from '../records/useTestResults';
import { type TestResultsRouteParams, TestResultsStackRoutes } from '../routes';
import { TestResultsListView } from './TestResultsListView';

const source = AnalyticSegmentSource.myHealth;

export const TestResultsListScreen = withScrollAnimation(() => {
  const { appContext } = useApp();
  const navigation = useNavigation<NavigationProp<TestResultsRouteParams>>();
  const recordEvent = useAnalytics();
  const title = useHeaderTitle();
  // The same loading flag drives the trace and the view, so the trace covers the time the
  // placeholder rows are shown.
  const { data, loading, error } = useTestResults();
  useLoadingTrace('test_results_list_screen_loading', loading);

  useEffect(() => {
    recordEvent(AnalyticEventName.viewTestResults, { source });
  }, [recordEvent]);

  // The whole entry is passed along, which gives the detail screen its title, date and type before
  // the details have loaded.
  const openResult = (testResult: TestResultSummary) =>
    navigation.navigate(TestResultsStackRoutes.TestResultsDetailScreen, { testResult, source });

  // An account error replaces the list even if some results are present. That branch adds its own
  // LargeTitle, since the list view otherwise supplies it.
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
