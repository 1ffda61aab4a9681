export { ComingLater as OnboardingStatus } from '../../ComingLater/ComingLater';
