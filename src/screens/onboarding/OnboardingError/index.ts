export { OnboardingError } from './OnboardingError';
