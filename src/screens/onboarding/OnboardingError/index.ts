export { ComingLater as OnboardingError } from '../../ComingLater/ComingLater';
