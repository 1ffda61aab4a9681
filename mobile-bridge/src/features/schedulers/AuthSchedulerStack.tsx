/*
 * Gives the primary-care scheduler a stack of its own. The stack's header starts hidden, and the
 * screen turns it on itself when it uses StackHeader.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { DefaultStackNavigator } from '../../chrome';
import { WrnAuthSchedulerScreen } from './WrnAuthSchedulerScreen';

const AuthSchedulerStackRoutes = { schedulerWebview: 'AuthSchedulerWebview' } as const;

const { Screen } = createStackNavigator();

export const AuthSchedulerStack = () => (
  <DefaultStackNavigator>
    <Screen
      name={AuthSchedulerStackRoutes.schedulerWebview}
      component={WrnAuthSchedulerScreen}
      options={{ headerShown: false }}
    />
  </DefaultStackNavigator>
);
