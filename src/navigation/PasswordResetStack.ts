import { createStackNavigator } from '@react-navigation/stack';
import { onboarding } from '#/screens';
import { backHeader } from './headers';
import { screenLayout } from './options';

export const PasswordResetStack = createStackNavigator({
  screenOptions: backHeader,
  screenLayout,
  screens: {
    ForgotPassword: onboarding.screen('ForgotPassword'),
    ConfirmForgotPassword: onboarding.screen('ConfirmForgotPassword'),
  },
});
