export { BiometricConfirmPassword } from './BiometricConfirmPassword';
