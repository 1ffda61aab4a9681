import { createListeners } from '@wren/device';
import type { Claims } from './tokenStore';

const listeners = createListeners<[Claims]>();

/** Calls the listener after each real sign-in, but not when tokens are refreshed or restored from storage. */
export const onSignedIn = listeners.subscribe;

export const emitSignedIn = listeners.notify;
