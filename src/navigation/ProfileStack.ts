import { createStackNavigator } from '@react-navigation/stack';
import { AccountSettings, ForgotPassword, ProfileHome } from '../screens';
import { backHeader } from './headers';
import { noHeader, screenLayout } from './options';

/** Mounted twice, as a tab and above the tabs; each place has a history of its own. */
export const ProfileStack = createStackNavigator({
  initialRouteName: 'ProfileHome',
  screenOptions: backHeader,
  screenLayout,
  screens: {
    AccountSettings,
    ForgotPassword,
    ProfileHome: { screen: ProfileHome, options: noHeader },
  },
});
