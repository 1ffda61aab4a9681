export { ComingLater as OnboardingSMSVerification } from '../../ComingLater/ComingLater';
