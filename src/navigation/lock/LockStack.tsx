import { createStackNavigator } from '@react-navigation/stack';
import { backHeader } from '#/navigation/headers';
import { biometricsHeader } from '#/navigation/onboardingHeaders';
import { noHeader, screenLayout } from '#/navigation/options';
import { OnboardingSignIn, onboarding } from '#/screens';

/** A page-sized card would grow with its content in a browser, where the page doesn't scroll. */
const screenOptions = { cardStyle: { flex: 1 } };

const PasswordResetStack = createStackNavigator({
  screenOptions: { ...screenOptions, ...backHeader },
  screenLayout,
  screens: { ForgotPassword: onboarding.screen('ForgotPassword') },
});

/** The only screens reachable while the app is locked. */
export const LockStack = createStackNavigator({
  screenOptions,
  screenLayout,
  screens: {
    OnboardingSignIn: { screen: OnboardingSignIn, options: noHeader },
    OnboardingSignInBiometrics: {
      screen: onboarding.screen('OnboardingSignInBiometrics'),
      options: biometricsHeader,
    },
    PasswordResetStack: { screen: PasswordResetStack, options: noHeader },
  },
});
