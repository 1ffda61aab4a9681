export { OnboardingSignInBiometrics } from './OnboardingSignInBiometrics';
