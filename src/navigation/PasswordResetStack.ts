import { createStackNavigator } from '@react-navigation/stack';
import { ConfirmForgotPassword, ForgotPassword } from '../screens';
import { backHeader } from './headers';
import { screenLayout } from './options';

export const PasswordResetStack = createStackNavigator({
  screenOptions: backHeader,
  screenLayout,
  screens: { ForgotPassword, ConfirmForgotPassword },
});
