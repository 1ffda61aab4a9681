import { lazyScreen } from './lazyScreen';

/*
 * The host's screens by name. Those that no start shows come in files of their own, read when they open.
 */
export { RootNavigationStack } from '@wren/mobile-bridge';
export * from '../placeholders/screens';
export { Dashboard } from './home/Dashboard';
export { GeneralTutorials } from './home/GeneralTutorials';
export { OnboardingSignIn } from './onboarding/OnboardingSignIn';

export const MessagingContent = lazyScreen('MessagingContent', () => import('./home/MessagingContent'));
export const MyHealth = lazyScreen('MyHealth', () => import('./home/MyHealth'));
export const SetAddress = lazyScreen('SetAddress', () => import('./home/SetAddress'));
export const UnauthUserScreen = lazyScreen('UnauthUserScreen', () => import('./home/UnauthUserScreen'));

export const AccountSettings = lazyScreen('AccountSettings', () => import('./account/AccountSettings'));
export const ProfileHome = lazyScreen('ProfileHome', () => import('./account/ProfileHome'));
export const BiometricConfirmPassword = lazyScreen(
  'BiometricConfirmPassword',
  () => import('./account/BiometricConfirmPassword'),
);

export const OnboardingAccountCreated = lazyScreen(
  'OnboardingAccountCreated',
  () => import('./onboarding/OnboardingAccountCreated'),
);
export const OnboardingError = lazyScreen('OnboardingError', () => import('./onboarding/OnboardingError'));
export const OnboardingLocation = lazyScreen(
  'OnboardingLocation',
  () => import('./onboarding/OnboardingLocation'),
);
export const OnboardingSignInBiometrics = lazyScreen(
  'OnboardingSignInBiometrics',
  () => import('./onboarding/OnboardingSignInBiometrics'),
);
export const OnboardingStatus = lazyScreen('OnboardingStatus', () => import('./onboarding/OnboardingStatus'));

export const PdfViewer = lazyScreen('PdfViewer', () => import('./PdfViewer/PdfViewer'));

export const UrgentCareFacility = lazyScreen(
  'UrgentCareFacility',
  () => import('./urgentCare/UrgentCareFacility'),
);
