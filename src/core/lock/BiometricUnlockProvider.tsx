/*
 * Connects the app lock to React: one lock per mounted provider, its state read through
 * `useSyncExternalStore`, and both handed down through context with a `guard`. The first effect
 * starts the lock and feeds it sign-ins and returns to the foreground. The second decides on the
 * set-up reminder, which `guard` waits for when a patient is signed in. The third drops the stored
 * choice once the enrolment is gone and the app is open.
 */
import { type PropsWithChildren, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { onSignedIn } from '#/core/session/signedIn';
import type { store } from '#/core/store';
import { selectors } from '#/core/store/auth';
import { BiometricUnlockContext } from './BiometricUnlockContext';
import { createLock } from './createLock';
import { isSetUpReminderDue } from './setUpReminder';

export const BiometricUnlockProvider = ({ children }: PropsWithChildren) => {
  const appStore = useStore() as typeof store;
  const [lock] = useState(() => createLock(appStore));
  const state = useSyncExternalStore(lock.subscribe, lock.getState);
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const isStarting = useSelector(selectors.isLoadingSelector) && !isSignedIn;
  // Goes to true once and never back, so `guard` doesn't return to "undecided" at a later sign-in
  // or sign-out.
  const [isDecided, setIsDecided] = useState(false);
  const [isReminderRead, setIsReminderRead] = useState(false);
  // A guest has nothing to unlock, whatever the device supports. For a patient home waits for the reminder to
  // set up an unlock, which would otherwise push it down.
  if (!isDecided && !isStarting && (isReminderRead || !isSignedIn)) setIsDecided(true);

  useEffect(() => {
    void lock.initialize();
    const end = onSignedIn(({ email }) => void lock.unlockAfterSignIn(email));
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', next => {
      // Coming from "inactive" doesn't count as a return, but "background" to "active" does. This
      // must be worked out before `last` is overwritten.
      const isReturn = next === 'active' && last !== 'inactive';
      last = next;
      if (isReturn && lock.getState().initialized) lock.checkEnrolment().catch(() => {});
    });
    return () => {
      end();
      subscription.remove();
    };
  }, [lock]);

  const { biometricUnlockEnabled, hasHardware, initialized, isEnrolled } = state;
  const isWithoutUnlock = initialized && hasHardware && isEnrolled && !biometricUnlockEnabled;
  const { setShouldShowBiometricSetupAlert } = lock.operations;
  useEffect(() => {
    let isCurrent = true;
    const remind = async () => {
      // A failed read counts as not due, so that `isReminderRead` is still set and `guard` can
      // leave "undecided".
      const isDue = isWithoutUnlock && (await isSetUpReminderDue().catch(() => false));
      // The patient may have signed out or switched unlock on during the wait; that later run of
      // the effect decides instead.
      if (!isCurrent) return;
      if (isDue) setShouldShowBiometricSetupAlert(true);
      setIsReminderRead(true);
    };
    if (!isSignedIn) setShouldShowBiometricSetupAlert(false);
    else if (initialized) void remind();
    return () => {
      isCurrent = false;
    };
  }, [initialized, isSignedIn, isWithoutUnlock, setShouldShowBiometricSetupAlert]);

  const mustUnlock = isSignedIn && state.isLocked;
  const guard = !isDecided ? 'undecided' : mustUnlock ? 'closed' : 'open';

  // Not while locked: removing the enrolment and restarting would get anybody past the lock.
  const isChoiceVoid = initialized && isEnrolled === false && guard === 'open';
  useEffect(() => {
    if (isChoiceVoid) lock.forgetChoice().catch(() => {});
  }, [isChoiceVoid, lock]);

  const value = useMemo(() => ({ ...state, ...lock.operations, guard }) as const, [guard, lock, state]);

  return <BiometricUnlockContext value={value}>{children}</BiometricUnlockContext>;
};
