/*
 * Puts the profile screen in a stack of its own. The stack's header is hidden, and the title is
 * handed to the screen as a route parameter.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { DefaultStackNavigator } from '../../chrome';
import { ProfileScreen } from './ProfileScreen';

const ProfileStackRoutes = { Profile: 'Profile' } as const;

const { Screen } = createStackNavigator();

export const ProfileStackNavigator = () => {
  return (
    <DefaultStackNavigator initialRouteName={ProfileStackRoutes.Profile}>
      <Screen
        name={ProfileStackRoutes.Profile}
        component={ProfileScreen}
        initialParams={{ headerTitle: 'Personal Info' }}
        options={{ headerShown: false }}
      />
    </DefaultStackNavigator>
  );
};
