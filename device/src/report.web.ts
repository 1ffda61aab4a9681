import { quietly } from './quietly';

/** A browser speaks with one address on few lines at once: a silent service must not keep them from others. */
export const PATIENCE = 3000;

/** Reports wait until the page has nothing better to do, as it has while its first screen is drawn. */
const idle = async () => {
  if (document.visibilityState === 'hidden' || !('requestIdleCallback' in window)) return;
  await new Promise(resolve => requestIdleCallback(resolve, { timeout: PATIENCE }));
};

/**
 * Sends a report that nobody waits for or misses. One that is sent as the page is left outlives it; any other
 * would hold its line long after it was given up.
 */
export const report = (address: string, body: BodyInit) =>
  quietly(async () => {
    await idle();
    await fetch(address, {
      method: 'POST',
      body,
      keepalive: document.visibilityState === 'hidden',
      signal: AbortSignal.timeout(PATIENCE),
    });
  });
