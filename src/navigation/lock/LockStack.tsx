import { createStackNavigator } from '@react-navigation/stack';
import { ForgotPassword, OnboardingSignIn, OnboardingSignInBiometrics } from '../../screens';
import { backHeader } from '../headers';
import { biometricsHeader } from '../onboardingHeaders';
import { noHeader, screenLayout } from '../options';

const PasswordResetStack = createStackNavigator({
  screenOptions: backHeader,
  screenLayout,
  screens: { ForgotPassword },
});

/** All that can be reached while the app is locked. */
export const LockStack = createStackNavigator({
  screenLayout,
  screens: {
    OnboardingSignIn: { screen: OnboardingSignIn, options: noHeader },
    OnboardingSignInBiometrics: { screen: OnboardingSignInBiometrics, options: biometricsHeader },
    PasswordResetStack: { screen: PasswordResetStack, options: noHeader },
  },
});
