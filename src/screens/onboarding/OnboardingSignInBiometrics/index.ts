export { ComingLater as OnboardingSignInBiometrics } from '../../ComingLater/ComingLater';
