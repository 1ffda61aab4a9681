/*
 * Links the medication list, where the stack starts, to the details of one medication. Both
 * screens have the built-in header switched off.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { DefaultStackNavigator } from '../../chrome';
import { MedicationDetails } from './details/MedicationDetails';
import { MedicationsList } from './list/MedicationsList';
import { type MedicationsRouteParams, MedicationsStackRoutes } from './routes';

const { Screen } = createStackNavigator<MedicationsRouteParams>();

/**
 * The details route has no `initialParams`: its screen reads `medication` from the params at once,
 * so whoever navigates there must pass one.
 */
export const MedicationStackNavigator = () => (
  <DefaultStackNavigator initialRouteName={MedicationsStackRoutes.MedicationList}>
    <Screen
      name={MedicationsStackRoutes.MedicationList}
      component={MedicationsList}
      initialParams={{ headerTitle: 'Medications' }}
      options={{ headerShown: false }}
    />
    <Screen
      name={MedicationsStackRoutes.MedicationDetails}
      component={MedicationDetails}
      options={{ headerShown: false }}
    />
  </DefaultStackNavigator>
);
