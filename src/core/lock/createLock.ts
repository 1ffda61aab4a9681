import { biometrics, credentialStore, interactionAnalytics, keyValueStore } from '@wren/device';
import StorageKeys from '#/core/StorageKeys';
import { getTokenFromPassword, TokenRefusedError } from '#/core/session/tokenRequests';
import type { store } from '#/core/store';
import { actions, selectors } from '#/core/store/auth';
import { getBioAuthTypeName } from './getBioAuthTypeName';
import { createLockState } from './lockState';
import { resetReminder } from './setUpReminder';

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
  const { getLockState, change, setter, subscribe } = createLockState();
  /** A wrong or lost password switched biometric unlock off until the right one is given. */
  let isSuspended = false;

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
    isSuspended = isChosen && getLockState().isEnrolled === true && !biometricUnlockEnabled;
    reportToAnalytics('biometrics_enrolled', getLockState().isEnrolled === true);
    reportToAnalytics('biometrics_enabled', biometricUnlockEnabled);
    const isLocked = getLockState().isLocked && (biometricUnlockEnabled || isChosen);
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
      if (!getLockState().isLocked) throw error;
    }
  };

  /**
   * Signs in with a password, without the identity provider's page, and resolves with the tokens for
   * `signInWith`. `store` saves the password for later biometric sign-ins. A refusal rejects with
   * `TokenRefusedError`; any other error doesn't mean that the password is wrong.
   */
  const handleROPC = async (username: string, password: string, store: boolean) => {
    const tokens = await getTokenFromPassword(username, password).catch(error => {
      if (!(error instanceof TokenRefusedError && error.cause === 'access_denied')) throw error;
      isSuspended ||= getLockState().biometricUnlockEnabled;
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
    await dispatch(actions.signInWith(() => handleROPC(credentials.username, credentials.password, false)));
    return true;
  };

  /**
   * Shows the biometric prompt. On success it also signs in a guest who has a stored password. Never rejects.
   */
  const attemptUnlock = async () => {
    const isSignedIn = selectors.isAuthenticatedSelector(getState());
    if (!isSignedIn && !getLockState().hasCredentials) return false;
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
    getState: getLockState,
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
