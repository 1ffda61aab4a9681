import { quietly } from './quietly';

/** Browsers limit connections per host: a hanging service must not block other requests. */
export const REPORT_TIMEOUT = 3000;

/** Reports wait until the page is idle, so that they don't delay the first screen. */
const idle = async () => {
  if (document.visibilityState === 'hidden' || !('requestIdleCallback' in window)) return;
  await new Promise(resolve => requestIdleCallback(resolve, { timeout: REPORT_TIMEOUT }));
};

/**
 * Sends a fire-and-forget report. `keepalive` is only for one sent while the page unloads: any other would
 * keep its connection long after being aborted.
 */
export const report = (address: string, body: BodyInit) =>
  quietly(async () => {
    await idle();
    await fetch(address, {
      method: 'POST',
      body,
      keepalive: document.visibilityState === 'hidden',
      signal: AbortSignal.timeout(REPORT_TIMEOUT),
    });
  });
