import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useSelector } from 'react-redux';
import { BIOMETRIC_UNLOCK_SKIP_TIMEOUT } from '#/core/constants';
import { useBiometricUnlock } from '#/core/lock';
import { container, jump } from '#/core/routing';
import { selectors } from '#/core/store/auth';

/** Locks the app after a long time in the background, and shows the biometric prompt at once. */
export const useRelock = () => {
  const { appBackgroundedAt, attemptUnlock, biometricUnlockEnabled, guard, setAppBackgroundedAt } =
    useBiometricUnlock();
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);

  const leave = () => setAppBackgroundedAt(new Date());

  const comeBack = async () => {
    if (!appBackgroundedAt) return;
    setAppBackgroundedAt(null);
    const away = Date.now() - appBackgroundedAt.getTime();
    // A negative time means that the clock was set back, so the real one is unknown.
    const wasBrief = away >= 0 && away <= BIOMETRIC_UNLOCK_SKIP_TIMEOUT;
    if (wasBrief || guard === 'closed') return;
    const isUnlocked = await attemptUnlock();
    // Somebody who comes back by a reset link sets their new password first.
    if (container.getCurrentRoute()?.name === 'ConfirmForgotPassword') return;
    // A patient stays where they were, or on the lock screen. A guest has been signed in by the prompt, or can still
    // sign in another way.
    if (!isSignedIn) jump(isUnlocked ? 'BottomTabs' : 'OnboardingSignIn');
  };

  const onChange = useEffectEvent((state: string) => {
    if (!biometricUnlockEnabled) return;
    if (state === 'background') leave();
    if (state === 'active') void comeBack();
  });

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => onChange(state));
    return () => subscription.remove();
  }, []);
};
