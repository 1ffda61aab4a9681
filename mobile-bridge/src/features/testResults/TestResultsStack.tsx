/*
 * Holds the list of test results and the detail screen in one stack that opens on the list. Both
 * screens hide the stack's header and get a title as a route parameter. The detail's title starts
 * empty, and a headerTitle passed when navigating there takes its place.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { DefaultStackNavigator } from '../../chrome';
import { TestResultsDetailScreen } from './detail/TestResultsDetailScreen';
import { TestResultsListScreen } from './list/TestResultsListScreen';
import { type TestResultsRouteParams, TestResultsStackRoutes } from './routes';

const { Screen } = createStackNavigator<TestResultsRouteParams>();

export const TestResultsStack = () => (
  <DefaultStackNavigator initialRouteName={TestResultsStackRoutes.TestResultsList}>
    <Screen
      name={TestResultsStackRoutes.TestResultsList}
      component={TestResultsListScreen}
      initialParams={{ headerTitle: 'Test results' }}
      options={{ headerShown: false }}
    />
    <Screen
      name={TestResultsStackRoutes.TestResultsDetailScreen}
      component={TestResultsDetailScreen}
      initialParams={{ headerTitle: '' }}
      options={{ headerShown: false }}
    />
  </DefaultStackNavigator>
);
