import type { Claims } from './tokenStore';

type Listener = (claims: Claims) => void;

const listeners = new Set<Listener>();

/** Calls the listener after each real sign-in, but not when tokens are refreshed or restored from storage. */
export const onSignedIn = (listener: Listener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const emitSignedIn = (claims: Claims) => {
  for (const listener of listeners) listener(claims);
};
