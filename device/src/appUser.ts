import { createSpan } from './createSpan';

/** Whoever uses the app: a guest, who may sign in, or a patient until they sign out or somebody else signs in. */
const user = createSpan();

export const appUser = { left: user.ended, leave: user.end };

/** Settles with the answer, but never for whoever comes next. */
export const untilUserLeaves = user.within;

/** Returns a function that gives the state of whoever uses the app now: each of them begins with a new one. */
export const userState = user.state;
