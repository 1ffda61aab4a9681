export { ComingLater as OnboardingEmailVerification } from '../../ComingLater/ComingLater';
