export { ComingLater as TelehealthEligibilityFailed } from '../../ComingLater/ComingLater';
