/*
 * Names the test result screens and types their parameters; the detail screen is handed the whole
 * summary rather than an id to look up.
 */
import type { AnalyticSegmentSource } from '../../analytics';
import type { TestResultSummary } from './records/TestResult';

export const TestResultsStackRoutes = {
  TestResultsList: 'TestResultsList',
  TestResultsDetailScreen: 'TestResultsDetailScreen',
} as const;

export type TestResultsRouteParams = {
  TestResultsList: { headerTitle: string };
  TestResultsDetailScreen: {
    headerTitle?: string;
    testResult: TestResultSummary;
    source: AnalyticSegmentSource;
  };
};
