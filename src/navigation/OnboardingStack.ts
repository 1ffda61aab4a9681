import { createStackNavigator } from '@react-navigation/stack';
import { OnboardingSignIn, onboarding } from '#/screens';
import { backHeader } from './headers';
import {
  biometricsHeader,
  demographicInfoHeader,
  errorHeader,
  generateProgressBar,
} from './onboardingHeaders';
import { noHeader, screenLayout } from './options';

/** All sign-in and sign-up screens. */
export const OnboardingStack = createStackNavigator({
  initialRouteName: 'OnboardingLocation',
  screenOptions: { presentation: 'modal', ...backHeader },
  screenLayout,
  screens: {
    OnboardingSignIn: { screen: OnboardingSignIn, options: { ...noHeader, gestureEnabled: false } },
    OnboardingSignInBiometrics: {
      screen: onboarding.screen('OnboardingSignInBiometrics'),
      options: biometricsHeader,
    },
    OnboardingSignUp: { screen: onboarding.screen('OnboardingSignUp'), options: generateProgressBar(1) },
    OnboardingAccountCreated: {
      screen: onboarding.screen('OnboardingAccountCreated'),
      options: generateProgressBar(2),
    },
    OnboardingSMSVerification: {
      screen: onboarding.screen('OnboardingSMSVerification'),
      options: generateProgressBar(3),
    },
    OnboardingEmailVerification: {
      screen: onboarding.screen('OnboardingEmailVerification'),
      options: generateProgressBar(4),
    },
    OnboardingStatus: { screen: onboarding.screen('OnboardingStatus'), options: generateProgressBar(5) },
    OnboardingDemographicInfo: {
      screen: onboarding.screen('OnboardingDemographicInfo'),
      options: demographicInfoHeader,
    },
    OnboardingLocation: onboarding.screen('OnboardingLocation'),
    OnboardingError: { screen: onboarding.screen('OnboardingError'), options: errorHeader },
  },
});
