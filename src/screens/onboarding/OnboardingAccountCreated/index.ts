export { OnboardingAccountCreated } from './OnboardingAccountCreated';
