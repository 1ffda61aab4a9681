export { type BiometricUnlock, useBiometricUnlock } from './BiometricUnlockContext';
export { BiometricUnlockProvider } from './BiometricUnlockProvider';
export { getBioAuthTypeName } from './getBioAuthTypeName';
export { snoozeReminder } from './setUpReminder';
