import { createStackNavigator } from '@react-navigation/stack';
import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';
import { DefaultStackNavigator } from '../../chrome';
import { AuthenticatedOrioleStackRoutes } from '../orioleAppointments/AuthenticatedOrioleStackRoutes';
import { AuthenticatedOrioleSchedulerWebViewScreen } from './AuthenticatedOrioleSchedulerWebViewScreen';

const { Screen } = createStackNavigator();

/**
 * A browser has no back gesture and doesn't report a frame that fails to load, so it needs the header's way
 * out.
 */
const headerShown = Platform.OS === 'web';

export const AuthenticatedOrioleSchedulerWebviewStackNavigator = () => {
  const { t } = useTranslation('oriole');
  return (
    <DefaultStackNavigator>
      <Screen
        name={AuthenticatedOrioleStackRoutes.SchedulerWebview}
        component={AuthenticatedOrioleSchedulerWebViewScreen}
        options={{ headerShown, title: t('root.title') }}
      />
    </DefaultStackNavigator>
  );
};
