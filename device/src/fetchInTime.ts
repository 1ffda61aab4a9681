import { withinTime } from './withinTime';

const LONGEST_WAIT = 60_000;

/** Fails after a minute without a response: a phone's own `fetch` waits for ever. An upload may take longer. */
export const fetchInTime: typeof fetch = (input, init) => {
  const response = fetch(input, init);
  return init?.body instanceof FormData ? response : withinTime(LONGEST_WAIT, response);
};
