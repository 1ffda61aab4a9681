import { quietly } from './quietly';

export const PATIENCE = 3000;

let last: Promise<void> = Promise.resolve();

/**
 * Sends a report that outlives the page, and that nobody misses. One goes after the other: a browser speaks with
 * one address on few lines at once, and a silent service must not take them from others.
 */
export const report = (address: string, body: BodyInit) => {
  last = last.then(() =>
    quietly(() =>
      fetch(address, { method: 'POST', body, keepalive: true, signal: AbortSignal.timeout(PATIENCE) }),
    ),
  );
  return last;
};
