import { createStackNavigator } from '@react-navigation/stack';
import * as screens from '../screens';
import { backHeader, closeHeader } from './headers';
import { noHeader, screenLayout } from './options';

export const OnboardingStack = createStackNavigator({
  initialRouteName: 'OnboardingLocation',
  screenOptions: { presentation: 'modal', ...backHeader },
  screenLayout,
  screens: {
    OnboardingSignIn: { screen: screens.OnboardingSignIn, options: { ...noHeader, gestureEnabled: false } },
    OnboardingSignInBiometrics: screens.OnboardingSignInBiometrics,
    OnboardingSignUp: screens.OnboardingSignUp,
    OnboardingAccountCreated: screens.OnboardingAccountCreated,
    OnboardingSMSVerification: screens.OnboardingSMSVerification,
    OnboardingEmailVerification: screens.OnboardingEmailVerification,
    OnboardingStatus: screens.OnboardingStatus,
    OnboardingDemographicInfo: { screen: screens.OnboardingDemographicInfo, options: closeHeader },
    OnboardingLocation: screens.OnboardingLocation,
    OnboardingError: screens.OnboardingError,
  },
});
