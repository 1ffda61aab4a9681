export { OnboardingStatus } from './OnboardingStatus';
