import { quietly } from './quietly';

/** Sends a report that outlives the page, and that nobody waits for or misses. */
export const report = (address: string, body: BodyInit) =>
  quietly(() => fetch(address, { method: 'POST', body, keepalive: true }));
