import { AppState } from 'react-native';
import { createListeners } from './createListeners';

/*
 * The lock screen can only cover the app's own views. What the system draws above them asks here first, and so
 * does whatever would go unseen behind the lock.
 */

type Step = () => void;

const createGate = () => {
  let isClosed = false;
  let dropsAll = false;
  let waiting: Step[] = [];
  return {
    close() {
      isClosed = true;
    },
    open() {
      isClosed = false;
      dropsAll = false;
      for (const step of waiting.splice(0)) step();
    },
    pass(step: Step) {
      if (!isClosed) step();
      else if (!dropsAll) waiting.push(step);
    },
    forget() {
      waiting = [];
      dropsAll = isClosed;
    },
  };
};

const lock = createGate();
const background = createGate();
const closing = createListeners();

AppState.addEventListener('change', state => {
  if (state === 'background') background.close();
  // Deferred, because a long absence locks the app now.
  if (state === 'active') setTimeout(background.open);
});

export const appLock = {
  close() {
    lock.close();
    closing.notify();
  },
  open: lock.open,
  /** Drops what is waiting, and what still arrives before the next patient opens the lock. */
  forget() {
    lock.forget();
    background.forget();
  },
  /** Runs the step now, or once the patient has unlocked the app; never if the account was left meanwhile. */
  whenUnlocked: lock.pass,
  /** Like `whenUnlocked`, but also waits until the app is back from the background. */
  whenSeen: (step: Step) => background.pass(() => lock.pass(step)),
  /** Closes what would stay readable above the lock. Returns the unregister function. */
  onClose: closing.subscribe,
};

/** For what is shown at the end of an async function. */
export const untilSeen = () => new Promise<void>(appLock.whenSeen);
