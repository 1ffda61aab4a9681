import { beginTelehealthSignIn } from '@wren/device';
import { AppState } from 'react-native';

const RETRY_PAUSE = 2500;

/**
 * Repeats `attempt` until it resolves with true, `limit` times at most, and starts over when the app returns to the
 * front after that. Calls to the vendor wait meanwhile. Returns the function that stops it.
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

  start();
  const subscription = AppState.addEventListener('change', appState => {
    if (appState === 'active' && state === 'given up') start();
  });

  return () => {
    state = 'over';
    clearTimeout(timer);
    subscription.remove();
    endSignIn();
  };
};
