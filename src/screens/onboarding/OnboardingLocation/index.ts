export { ComingLater as OnboardingLocation } from '../../ComingLater/ComingLater';
