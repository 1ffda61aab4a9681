import { biometrics, credentialStore } from '@wren/device';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useBiometricUnlock } from '#/core/lock';
import { jump } from '#/core/routing';
import { TokenRefusedError } from '#/core/session/tokenRequests';
import { actions, selectors } from '#/core/store/auth';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';

type Problem = 'credentials' | 'noAnswer' | 'outdatedPassword';

/** Another patient's sign-in on this phone doesn't replace the credentials stored for biometrics. */
const mayStoreCredentials = async (email: string) => {
  const kept = await credentialStore.get().catch(() => null);
  return !kept || kept.username.toLowerCase() === email.toLowerCase();
};

/**
 * The two sign-ins that don't use the identity provider's page. Both unlock the app. A guest ends on the home tab,
 * and so does another patient, whose sign-in closes all screens.
 */
export const useSignIns = () => {
  const dispatch = useThunkDispatch();
  const { handleROPC, setIsLocked } = useBiometricUnlock();
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const [isBusy, setBusy] = useState(false);
  const [problem, setProblem] = useState<Problem>();

  const enter = async (...credentials: Parameters<typeof handleROPC>) => {
    await dispatch(actions.signInWith(() => handleROPC(...credentials)));
    setIsLocked(false);
    if (!isSignedIn) jump('Dashboard');
  };

  const attempt = async (signIn: () => Promise<void>, ifRefused: Problem) => {
    setBusy(true);
    try {
      await signIn();
    } catch (error) {
      setProblem(error instanceof TokenRefusedError ? ifRefused : 'noAnswer');
    } finally {
      setBusy(false);
    }
  };

  const signInWithPassword = (email: string, password: string) =>
    attempt(async () => enter(email, password, await mayStoreCredentials(email)), 'credentials');

  /** A passed biometric prompt unlocks a patient who is still signed in, even if the tenant can't be reached. */
  const unlockUnlessRefused = (error: unknown) => {
    if (!isSignedIn || error instanceof TokenRefusedError) throw error;
    setIsLocked(false);
  };

  const signInWithBiometrics = () =>
    attempt(async () => {
      if (!(await biometrics.confirm('Authenticate'))) return;
      const kept = await credentialStore.get();
      if (!kept) return;
      await enter(kept.username, kept.password, false).catch(unlockUnlessRefused);
    }, 'outdatedPassword');

  return { isBusy, problem, signInWithPassword, signInWithBiometrics };
};
