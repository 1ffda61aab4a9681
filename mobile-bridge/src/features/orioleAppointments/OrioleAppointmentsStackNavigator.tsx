import { createStackNavigator } from '@react-navigation/stack';
import { useTranslation } from 'react-i18next';
import { DefaultStackNavigator } from '../../chrome';
import { AuthenticatedOrioleStackRoutes } from './AuthenticatedOrioleStackRoutes';
import { OrioleAppointmentsScreen } from './OrioleAppointmentsScreen';

const { Screen } = createStackNavigator();

export const OrioleAppointmentsStackNavigator = () => {
  const { t } = useTranslation('oriole');
  return (
    <DefaultStackNavigator>
      <Screen
        name={AuthenticatedOrioleStackRoutes.Appointments}
        component={OrioleAppointmentsScreen}
        options={{ title: t('root.title') }}
      />
    </DefaultStackNavigator>
  );
};
