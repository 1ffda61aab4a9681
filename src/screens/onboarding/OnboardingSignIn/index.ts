export { OnboardingSignIn } from './OnboardingSignIn';
