import type { Claims } from './tokenStore';

type Listener = (claims: Claims) => void;

const listeners = new Set<Listener>();

/**
 * Calls back whenever somebody has just proved who they are. Tokens that were renewed or read from the phone
 * prove nothing of the sort.
 */
export const onSignedIn = (listener: Listener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const tellSignedIn = (claims: Claims) => {
  for (const listener of listeners) listener(claims);
};
