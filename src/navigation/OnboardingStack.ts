import { createStackNavigator } from '@react-navigation/stack';
import * as screens from '../screens';
import { backHeader, closeHeader } from './headers';
import { biometricsHeader, errorHeader, progressHeader } from './onboardingHeaders';
import { noHeader, screenLayout } from './options';

/** Every screen of signing in and of making an account. */
export const OnboardingStack = createStackNavigator({
  initialRouteName: 'OnboardingLocation',
  screenOptions: { presentation: 'modal', ...backHeader },
  screenLayout,
  screens: {
    OnboardingSignIn: { screen: screens.OnboardingSignIn, options: { ...noHeader, gestureEnabled: false } },
    OnboardingSignInBiometrics: { screen: screens.OnboardingSignInBiometrics, options: biometricsHeader },
    OnboardingSignUp: { screen: screens.OnboardingSignUp, options: progressHeader(1) },
    OnboardingAccountCreated: { screen: screens.OnboardingAccountCreated, options: progressHeader(2) },
    OnboardingSMSVerification: { screen: screens.OnboardingSMSVerification, options: progressHeader(3) },
    OnboardingEmailVerification: {
      screen: screens.OnboardingEmailVerification,
      options: progressHeader(4),
    },
    OnboardingStatus: { screen: screens.OnboardingStatus, options: progressHeader(5) },
    OnboardingDemographicInfo: { screen: screens.OnboardingDemographicInfo, options: closeHeader },
    OnboardingLocation: screens.OnboardingLocation,
    OnboardingError: { screen: screens.OnboardingError, options: errorHeader },
  },
});
