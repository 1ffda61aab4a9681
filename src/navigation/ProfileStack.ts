import { createStackNavigator } from '@react-navigation/stack';
import { account, onboarding } from '#/screens';
import { backHeader } from './headers';
import { noHeader, screenLayout } from './options';

/** Mounted twice, as a tab and above the tabs, each with its own history. */
export const ProfileStack = createStackNavigator({
  initialRouteName: 'ProfileHome',
  screenOptions: backHeader,
  screenLayout,
  screens: {
    AccountSettings: account.screen('AccountSettings'),
    ForgotPassword: onboarding.screen('ForgotPassword'),
    ProfileHome: { screen: account.screen('ProfileHome'), options: noHeader },
  },
});
