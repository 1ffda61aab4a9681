import { createStackNavigator } from '@react-navigation/stack';
import { DefaultStackNavigator } from '../../chrome';
import { PharmacyPharmacyDetails } from './preferred/PharmacyPharmacyDetails';
import { type PharmacyRouteParams, PharmacyStackRoutes } from './routes';
import { PharmacySearchScreen } from './search/PharmacySearchScreen';

const { Screen } = createStackNavigator<PharmacyRouteParams>();

export const PharmacyStackNavigator = () => (
  <DefaultStackNavigator initialRouteName={PharmacyStackRoutes.SearchScreen}>
    <Screen
      name={PharmacyStackRoutes.SearchScreen}
      component={PharmacySearchScreen}
      options={{ title: 'Select a pharmacy' }}
    />
    <Screen
      name={PharmacyStackRoutes.PrefferedPharmacyDetailsScreen}
      component={PharmacyPharmacyDetails}
      options={{ title: 'Preferred pharmacy' }}
    />
  </DefaultStackNavigator>
);
