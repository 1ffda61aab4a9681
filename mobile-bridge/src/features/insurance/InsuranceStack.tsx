/*
 * Gives the insurance screen a navigation stack of its own, where it is the only and initial
 * route. The translated heading is passed as a route param, and the built-in header is off.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useTranslation } from 'react-i18next';
import { DefaultStackNavigator } from '../../chrome';
import { InsuranceScreen } from './InsuranceScreen';

export const InsuranceStackRoutes = { LandingScreen: 'InsuranceLandingScreen' } as const;

const { Screen } = createStackNavigator();

export const InsuranceStack = () => {
  const { t } = useTranslation('insurance');
  return (
    <DefaultStackNavigator initialRouteName={InsuranceStackRoutes.LandingScreen}>
      <Screen
        name={InsuranceStackRoutes.LandingScreen}
        component={InsuranceScreen}
        initialParams={{ headerTitle: t('insurance') }}
        options={{ headerShown: false }}
      />
    </DefaultStackNavigator>
  );
};
