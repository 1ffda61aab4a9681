export { ComingLater as OnboardingAccountCreated } from '../../ComingLater/ComingLater';
