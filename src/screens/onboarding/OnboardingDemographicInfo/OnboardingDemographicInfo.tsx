export { ComingLater as OnboardingDemographicInfo } from '../../ComingLater/ComingLater';
