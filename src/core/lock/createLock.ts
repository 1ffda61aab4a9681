import {
  type BiometricKind,
  biometrics,
  createListeners,
  credentialStore,
  interactionAnalytics,
  keyValueStore,
} from '@wren/device';
import StorageKeys from '#/core/StorageKeys';
import { getTokenFromPassword, TokenRefusedError } from '#/core/session/tokenRequests';
import type { store } from '#/core/store';
import { actions, selectors } from '#/core/store/auth';
import { type BioAuthTypeName, getBioAuthTypeName } from './getBioAuthTypeName';
import { resetReminder } from './setUpReminder';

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

const SHORTEST_PASSWORD = 8;
const { BIOMETRIC_UNLOCK_USER_SETTINGS } = StorageKeys;

const confirm = () => biometrics.confirm('Authenticate').catch(() => false);

const reportToAnalytics = (property: 'biometrics_enrolled' | 'biometrics_enabled', value: boolean) =>
  void interactionAnalytics.setUserProperty(property, String(value));

const hasUsableCredentials = async () => {
  const credentials = await credentialStore.get();
  return Boolean(credentials?.username && credentials.password.length >= SHORTEST_PASSWORD);
};

const hasChosenUnlock = async () =>
  (await keyValueStore.get(BIOMETRIC_UNLOCK_USER_SETTINGS).catch(() => null)) === 'true';

const forgetChoice = () => keyValueStore.remove(BIOMETRIC_UNLOCK_USER_SETTINGS);

/**
 * The app lock: the device's biometric capabilities, whether biometric unlock is on, and whether the app is
 * locked.
 */
export const createLock = ({ dispatch, getState }: typeof store) => {
  let state = initialState;
  /** A wrong or lost password switched biometric unlock off until the right one is given. */
  let isSuspended = false;
  const { notify, subscribe } = createListeners();

  const change = (next: Partial<LockState>) => {
    state = { ...state, ...next };
    notify();
  };
  const setter =
    <Name extends keyof LockState>(name: Name) =>
    (value: LockState[Name]) =>
      change({ [name]: value });

  const readPhone = async () => {
    const [isEnrolled, supportedAuthTypes] = await Promise.all([biometrics.isEnrolled(), biometrics.kinds()]);
    change({
      isEnrolled,
      hasHardware: supportedAuthTypes.length > 0,
      supportedAuthTypes,
      bioAuthTypeName: getBioAuthTypeName(supportedAuthTypes),
    });
    if (!isEnrolled) return false;
    const hasCredentials = await hasUsableCredentials();
    change({ hasCredentials });
    return hasCredentials;
  };

  /** The patient's stored choice locks the app even when biometrics or the stored password are gone or unreadable. */
  const initialize = async () => {
    const [isChosen, isUsable] = await Promise.all([hasChosenUnlock(), readPhone().catch(() => undefined)]);
    const biometricUnlockEnabled = isUsable ?? isChosen;
    isSuspended = isChosen && state.isEnrolled === true && !biometricUnlockEnabled;
    reportToAnalytics('biometrics_enrolled', state.isEnrolled === true);
    reportToAnalytics('biometrics_enabled', biometricUnlockEnabled);
    const isLocked = state.isLocked && (biometricUnlockEnabled || isChosen);
    change({ biometricUnlockEnabled, isLocked, initialized: true });
  };

  /** The owner may have removed their face or fingers from the phone's settings meanwhile. */
  const checkEnrolment = async () => {
    const isEnrolled = await biometrics.isEnrolled();
    change({ isEnrolled });
    if (isEnrolled) return;
    change({ biometricUnlockEnabled: false });
    await resetReminder();
  };

  const enableBiometricUnlock = async () => {
    reportToAnalytics('biometrics_enabled', true);
    change({ biometricUnlockEnabled: true });
    await keyValueStore.set(BIOMETRIC_UNLOCK_USER_SETTINGS, 'true');
  };

  const disableBiometricUnlock = async () => {
    isSuspended = false;
    reportToAnalytics('biometrics_enabled', false);
    change({ biometricUnlockEnabled: false, hasCredentials: false });
    await keyValueStore.set(BIOMETRIC_UNLOCK_USER_SETTINGS, 'false');
    await credentialStore.remove();
  };

  const endSuspension = () => {
    if (isSuspended) change({ biometricUnlockEnabled: true });
    isSuspended = false;
  };

  const keepCredentials = async (username: string, password: string) => {
    try {
      await credentialStore.set({ username, password });
      change({ hasCredentials: true });
    } catch (error) {
      // The right password unlocks the app even if the phone can't store it.
      if (!state.isLocked) throw error;
    }
  };

  /**
   * Signs in with a password, without the identity provider's page, and resolves with the tokens for
   * `authSet`. `store` saves the password for later biometric sign-ins. A refusal rejects with
   * `TokenRefusedError`; any other error doesn't mean that the password is wrong.
   */
  const handleROPC = async (username: string, password: string, store: boolean) => {
    const tokens = await getTokenFromPassword(username, password).catch(error => {
      if (!(error instanceof TokenRefusedError && error.cause === 'access_denied')) throw error;
      isSuspended ||= state.biometricUnlockEnabled;
      change({ biometricUnlockEnabled: false });
      throw new TokenRefusedError('Access denied', { cause: error.cause });
    });
    if (store) await keepCredentials(username, password);
    endSuspension();
    return tokens;
  };

  const signInAgain = async () => {
    const credentials = await credentialStore.get();
    if (!credentials) return false;
    const tokens = await handleROPC(credentials.username, credentials.password, false);
    await dispatch(actions.authSet(tokens.access_token, tokens.refresh_token));
    return true;
  };

  /**
   * Shows the biometric prompt. On success it also signs in a guest who has a stored password. Never rejects.
   */
  const attemptUnlock = async () => {
    const isSignedIn = selectors.isAuthenticatedSelector(getState());
    if (!isSignedIn && !state.hasCredentials) return false;
    change({ isLocked: true });
    if (!(await confirm())) return false;
    change({ isLocked: false });
    return isSignedIn || signInAgain().catch(() => false);
  };

  /** A patient who has just signed in is unlocked, and another patient's stored password is removed. */
  const unlockAfterSignIn = async (email: string) => {
    change({ isLocked: false });
    endSuspension();
    const credentials = await credentialStore.get().catch(() => null);
    if (email && credentials && credentials.username.toLowerCase() !== email.toLowerCase())
      await disableBiometricUnlock();
  };

  return {
    getState: () => state,
    subscribe,
    initialize,
    checkEnrolment,
    forgetChoice,
    unlockAfterSignIn,
    operations: {
      attemptUnlock,
      disableBiometricUnlock,
      enableBiometricUnlock,
      handleROPC,
      setAppBackgroundedAt: setter('appBackgroundedAt'),
      setBackButtonIcon: setter('backButtonIcon'),
      setIsLocked: setter('isLocked'),
      setHasCredentials: setter('hasCredentials'),
      setShouldShowBiometricSetupAlert: setter('shouldShowBiometricSetupAlert'),
    },
  };
};

export type LockOperations = ReturnType<typeof createLock>['operations'];
