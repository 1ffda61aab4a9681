export { useBiometricUnlock } from '../core/lock';
