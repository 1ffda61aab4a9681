import { createStackNavigator } from '@react-navigation/stack';
import { OnboardingSignIn, onboarding } from '../../screens';
import { backHeader } from '../headers';
import { biometricsHeader } from '../onboardingHeaders';
import { noHeader, screenLayout } from '../options';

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
