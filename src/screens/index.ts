import { lazy } from 'react';

/*
 * The host's screens by name. Those that a start doesn't show come in files of their own, read when they open.
 */
export { RootNavigationStack } from '@wren/mobile-bridge';
export * from '../placeholders/screens';
export { Dashboard } from './home/Dashboard';

const screen = <Name extends string, Props = object>(
  name: Name,
  load: () => Promise<Record<Name, React.ComponentType<Props>>>,
) => lazy(async () => ({ default: (await load())[name] }));

export const GeneralTutorials = screen('GeneralTutorials', () => import('./home/GeneralTutorials'));
export const MessagingContent = screen('MessagingContent', () => import('./home/MessagingContent'));
export const MyHealth = screen('MyHealth', () => import('./home/MyHealth'));
export const SetAddress = screen('SetAddress', () => import('./home/SetAddress'));
export const UnauthUserScreen = screen('UnauthUserScreen', () => import('./home/UnauthUserScreen'));

export const AccountSettings = screen('AccountSettings', () => import('./account/AccountSettings'));
export const ProfileHome = screen('ProfileHome', () => import('./account/ProfileHome'));
export const BiometricConfirmPassword = screen(
  'BiometricConfirmPassword',
  () => import('./account/BiometricConfirmPassword'),
);

export const OnboardingAccountCreated = screen(
  'OnboardingAccountCreated',
  () => import('./onboarding/OnboardingAccountCreated'),
);
export const OnboardingError = screen('OnboardingError', () => import('./onboarding/OnboardingError'));
export const OnboardingLocation = screen(
  'OnboardingLocation',
  () => import('./onboarding/OnboardingLocation'),
);
export const OnboardingSignIn = screen('OnboardingSignIn', () => import('./onboarding/OnboardingSignIn'));
export const OnboardingSignInBiometrics = screen(
  'OnboardingSignInBiometrics',
  () => import('./onboarding/OnboardingSignInBiometrics'),
);
export const OnboardingStatus = screen('OnboardingStatus', () => import('./onboarding/OnboardingStatus'));

export const PdfViewer = screen('PdfViewer', () => import('./PdfViewer/PdfViewer'));

export const UrgentCareFacility = screen(
  'UrgentCareFacility',
  () => import('./urgentCare/UrgentCareFacility'),
);
