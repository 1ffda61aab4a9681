import { type BiometricKind, createListeners } from '@wren/device';
import type { BioAuthTypeName } from './getBioAuthTypeName';

export interface LockState {
  /** When the app last went to the background while biometric unlock was on. */
  appBackgroundedAt: Date | null;
  /** The header button's icon on the biometric sign-in screen. */
  backButtonIcon: 'arrow-left' | 'x';
  bioAuthTypeName: BioAuthTypeName | null;
  biometricUnlockEnabled: boolean;
  /** The device's biometric capabilities have been read. */
  initialized: boolean;
  isEnrolled: boolean | null;
  /** True from the start for everyone, guests too: `guard` tells whether the patient has to unlock. */
  isLocked: boolean;
  hasHardware: boolean | null;
  hasCredentials: boolean;
  /** The home screen reminds the patient to turn biometric unlock on. */
  shouldShowBiometricSetupAlert: boolean;
  supportedAuthTypes: BiometricKind[] | null;
}

export const initialState: LockState = {
  appBackgroundedAt: null,
  backButtonIcon: 'arrow-left',
  bioAuthTypeName: null,
  biometricUnlockEnabled: false,
  initialized: false,
  isEnrolled: null,
  isLocked: true,
  hasHardware: null,
  hasCredentials: false,
  shouldShowBiometricSetupAlert: false,
  supportedAuthTypes: null,
};

export const createLockState = () => {
  let state = initialState;
  const { notify, subscribe } = createListeners();

  const change = (next: Partial<LockState>) => {
    state = { ...state, ...next };
    notify();
  };
  const setter =
    <Name extends keyof LockState>(name: Name) =>
    (value: LockState[Name]) =>
      change({ [name]: value });

  return { getLockState: () => state, change, setter, subscribe };
};
