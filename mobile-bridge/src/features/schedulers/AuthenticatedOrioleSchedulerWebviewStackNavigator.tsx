import { createStackNavigator } from '@react-navigation/stack';
import { DefaultStackNavigator } from '../../chrome';
import { AuthenticatedOrioleStackRoutes } from '../orioleAppointments/AuthenticatedOrioleStackRoutes';
import { AuthenticatedOrioleSchedulerWebViewScreen } from './AuthenticatedOrioleSchedulerWebViewScreen';

const { Screen } = createStackNavigator();

export const AuthenticatedOrioleSchedulerWebviewStackNavigator = () => (
  <DefaultStackNavigator>
    <Screen
      name={AuthenticatedOrioleStackRoutes.SchedulerWebview}
      component={AuthenticatedOrioleSchedulerWebViewScreen}
      options={{ headerShown: false }}
    />
  </DefaultStackNavigator>
);
