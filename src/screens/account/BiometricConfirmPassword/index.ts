export { ComingLater as BiometricConfirmPassword } from '../../ComingLater/ComingLater';
