export { OnboardingLocation } from './OnboardingLocation';
