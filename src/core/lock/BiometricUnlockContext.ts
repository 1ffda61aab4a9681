import { createContext, useContext } from 'react';
import type { LockOperations } from './createLock';
import { initialState, type LockState } from './lockState';

export interface BiometricUnlock extends LockState, LockOperations {
  /**
   * Whether a signed-in patient must unlock the app first. "undecided" until the session and the device's
   * biometric capabilities have loaded.
   */
  guard: 'undecided' | 'closed' | 'open';
}

export const BiometricUnlockContext = createContext<BiometricUnlock>({
  ...initialState,
  guard: 'undecided',
  attemptUnlock: async () => false,
  disableBiometricUnlock: async () => {},
  enableBiometricUnlock: async () => {},
  handleROPC: async () => null as never,
  setAppBackgroundedAt: () => {},
  setBackButtonIcon: () => {},
  setIsLocked: () => {},
  setHasCredentials: () => {},
  setShouldShowBiometricSetupAlert: () => {},
});
BiometricUnlockContext.displayName = 'BiometricUnlock';

export const useBiometricUnlock = () => useContext(BiometricUnlockContext);
