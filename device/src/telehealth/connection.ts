import { untilUserLeaves, userState } from '../appUser';
import { errorCodeOf } from '../errorCodeOf';
import { pause } from '../pause';
import { withinTime } from '../withinTime';
import { unauthorized, unavailable } from './errors';
import { nativeModule } from './nativeModule';
import { beginTelehealthSignIn, openGate, waitForSignIn } from './signInGate';
import { setSimulatorAddress, simulator } from './simulator';
import type { Subscription, Transport } from './transport.types';

/* Shared by the vendor's two modules: one sign-in, and the choice between native code and the simulator. */

type ModuleName = 'AmwellModule' | 'AmwellMessagingModule';

const currentSession = userState(() => ({ isSignedIn: false }));
type Session = ReturnType<typeof currentSession>;

/** A vendor that doesn't answer `logOut` in this time doesn't keep the next patient out. */
const LONGEST_LOG_OUT = 15_000;

/** An expired sign-in refuses a call, then reports itself with an event, which makes the host renew it. */
const EXPIRY_REPORT_TIME = 500;

/** Without `setUpTelehealth` the host has signed the patient in natively, and calls pass as they are. */
let isSignInOurs = false;

const logins = new Set<Promise<unknown>>();
let loggedOut: Promise<unknown> = Promise.resolve();

/**
 * For an app that signs its patients in with `loginWithToken`: from now on no call passes without that. Only a build
 * for the sandbox passes the simulator's address.
 */
export const setUpTelehealth = (simulatorAddress: string | undefined) => {
  isSignInOurs = true;
  setSimulatorAddress(simulatorAddress);
};

/** The simulator doesn't share a native sign-in, so it never replaces just one of the modules. */
const transportOf = (name: ModuleName) => (nativeModule('AmwellModule') ? nativeModule(name) : simulator());

/** A call whose patient has left stays unanswered: its failure would be reported to the next one. */
const run = (name: ModuleName, task: (transport: Transport, own: Session) => Promise<unknown>) => {
  const transport = transportOf(name);
  return untilUserLeaves(transport ? task(transport, currentSession()) : Promise.reject(unavailable()));
};

const tellVendorToLogOut = async () => {
  const answer = transportOf('AmwellModule')?.call('logOut', []);
  if (answer) await withinTime(LONGEST_LOG_OUT, answer).catch(() => {});
};

/** For a patient who has left: closes the vendor's pages, and keeps the next one's sign-in waiting until that is done. */
export const logOut = async () => {
  openGate();
  // A native login can't be interrupted. It is undone when it ends, and the next patient's waits for that.
  const undoLogins = logins.size > 0 && Promise.allSettled(logins).then(tellVendorToLogOut);
  loggedOut = Promise.allSettled([loggedOut, tellVendorToLogOut(), undoLogins]);
};

export const loginWithToken = async (token: string) => {
  const endSignIn = beginTelehealthSignIn();
  await run('AmwellModule', async (transport, own) => {
    await loggedOut;
    if (own !== currentSession()) return;
    const login = transport.call('loginWithToken', [token]);
    logins.add(login);
    await login.finally(() => logins.delete(login));
    own.isSignedIn = true;
    if (own === currentSession()) openGate();
  }).finally(endSignIn);
};

const call = (name: ModuleName, operation: string, args: unknown[]) =>
  run(name, async (transport, own) => {
    const pass = async () => {
      if (isSignInOurs) await waitForSignIn();
      if (own !== currentSession() || (isSignInOurs && !own.isSignedIn)) throw unauthorized();
    };
    await pass();
    try {
      return await transport.call(operation, args);
    } catch (error) {
      const isRenewable = isSignInOurs && errorCodeOf(error) === 'UNAUTHORIZED';
      // The steps before a visit load again by themselves once the sign-in is renewed.
      if (!isRenewable || name === 'AmwellModule') throw error;
      await pause(EXPIRY_REPORT_TIME);
      await pass();
      return transport.call(operation, args);
    }
  });

/** Curried so that the names are inferred: the result has only the listed operations. */
export const operationsOf =
  <Operations>() =>
  <Name extends keyof Operations & string>(name: ModuleName, operations: Name[]) =>
    Object.fromEntries(
      operations.map(operation => [operation, (...args: unknown[]) => call(name, operation, args)]),
    ) as Pick<Operations, Name>;

export const eventsOf = <Events>(name: ModuleName) => ({
  addListener: <Channel extends keyof Events & string>(
    channel: Channel,
    listener: (payload: Events[Channel]) => void,
  ): Subscription =>
    transportOf(name)?.addListener(channel, (payload: Events[Channel]) => {
      if (currentSession().isSignedIn || !isSignInOurs) listener(payload);
    }) ?? { remove() {} },
});
