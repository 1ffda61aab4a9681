export { ComingLater as OnboardingSignIn } from '../../ComingLater/ComingLater';
