import { createSpan } from '@wren/device';

/** Ends as soon as somebody signs in or begins to sign out. `appUser` is still the same until they have. */
const session = createSpan();

export const changeSession = session.end;

/**
 * Settles with the request, but never once somebody has signed in or out. Neither the result nor a failure may reach
 * the next person, whom it would sign out, or whose biometric unlock it would turn off.
 */
export const withinSession = session.within;
