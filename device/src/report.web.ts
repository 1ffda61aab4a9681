import { quietly } from './quietly';

/** A browser speaks with one address on few lines at once: a silent service must not keep them from others. */
export const PATIENCE = 3000;

/** Sends a report that outlives the page, and that nobody waits for or misses. */
export const report = (address: string, body: BodyInit) =>
  quietly(() =>
    fetch(address, { method: 'POST', body, keepalive: true, signal: AbortSignal.timeout(PATIENCE) }),
  );
