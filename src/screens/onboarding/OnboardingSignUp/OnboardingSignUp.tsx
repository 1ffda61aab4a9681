export { ComingLater as OnboardingSignUp } from '../../ComingLater/ComingLater';
