import { quietly } from './quietly';

/** A browser speaks with one address on few lines at once: a silent service must not keep them from others. */
export const PATIENCE = 3000;

/**
 * Sends a report that nobody waits for or misses. One that is sent as the page is left outlives it; any other
 * would hold its line long after it was given up.
 */
export const report = (address: string, body: BodyInit) =>
  quietly(() =>
    fetch(address, {
      method: 'POST',
      body,
      keepalive: document.visibilityState === 'hidden',
      signal: AbortSignal.timeout(PATIENCE),
    }),
  );
