/*
 * Joins the vaccine list and the detail screen in one navigation stack that starts at the list.
 * Both have the built-in header switched off.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useTranslation } from 'react-i18next';
import { DefaultStackNavigator } from '../../chrome';
import { ImmunizationDetailScreen } from './ImmunizationDetailScreen';
import { ImmunizationScreen } from './ImmunizationScreen';
import { type ImmunizationRouteParams, ImmunizationStackRoutes } from './routes';

const { Screen } = createStackNavigator<ImmunizationRouteParams>();

export const ImmunizationStack = () => {
  const { t } = useTranslation('immunizations');
  // Params given to `navigate` are merged over `initialParams`, so the detail screen receives
  // `vaccine` and `source` from the list and keeps the empty `headerTitle`.
  return (
    <DefaultStackNavigator initialRouteName={ImmunizationStackRoutes.LandingScreen}>
      <Screen
        name={ImmunizationStackRoutes.LandingScreen}
        component={ImmunizationScreen}
        initialParams={{ headerTitle: t('immunizations') }}
        options={{ headerShown: false }}
      />
      <Screen
        name={ImmunizationStackRoutes.DetailScreen}
        component={ImmunizationDetailScreen}
        initialParams={{ headerTitle: '' }}
        options={{ headerShown: false }}
      />
    </DefaultStackNavigator>
  );
};
