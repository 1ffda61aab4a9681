import { AppState } from 'react-native';
import { createListeners } from '../createListeners';
import { beginTelehealthSignIn } from './signInGate';

const RETRY_PAUSE = 2500;

const resuming = createListeners();

/** Restarts the sign-ins that have given up. A "Try again" calls it first: without a sign-in no retry can succeed. */
export const resumeSigningIn = resuming.notify;

/**
 * Retries `attempt` up to `limit` times until it resolves with true. After giving up, it starts over when the
 * app returns to the foreground or on `resumeSigningIn`. Vendor calls wait meanwhile. Returns a stop
 * function.
 */
export const keepSigningIn = (limit: number, attempt: (retryCount: number) => Promise<boolean>) => {
  let state: 'trying' | 'given up' | 'over';
  let timer: ReturnType<typeof setTimeout> | undefined;
  let endSignIn: () => void;

  const run = async (retryCount: number) => {
    const hasSucceeded = await attempt(retryCount);
    if (state === 'over') return;
    if (!hasSucceeded && retryCount + 1 < limit) {
      timer = setTimeout(run, RETRY_PAUSE, retryCount + 1);
      return;
    }
    state = hasSucceeded ? 'over' : 'given up';
    endSignIn();
  };

  const start = () => {
    state = 'trying';
    endSignIn = beginTelehealthSignIn();
    void run(0);
  };

  const resume = () => {
    if (state === 'given up') start();
  };

  start();
  const stopListening = resuming.subscribe(resume);
  const subscription = AppState.addEventListener('change', appState => {
    if (appState === 'active') resume();
  });

  return () => {
    state = 'over';
    clearTimeout(timer);
    stopListening();
    subscription.remove();
    endSignIn();
  };
};
