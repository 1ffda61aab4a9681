import { unauthorized, unavailable } from './errors';
import { nativeModule } from './nativeModule';
import { beginTelehealthSignIn, openGate, waitForSignIn } from './signInGate';
import { simulator } from './simulator';
import type { Subscription, Transport } from './transport.types';

/* Shared by the vendor's two modules: one sign-in, and the choice between native code and the simulator. */

type ModuleName = 'AmwellModule' | 'AmwellMessagingModule';

/** Lasts until `logOut`. Work started in one session has no effect in the next. */
const newSession = () => ({ isSignedIn: false, rejectCalls: new Set<(error: Error) => void>() });
type Session = ReturnType<typeof newSession>;

let session = newSession();
const logins = new Set<Promise<unknown>>();
let loggedOut: Promise<unknown> = Promise.resolve();

/** The simulator doesn't share a native sign-in, so it never replaces just one of the modules. */
const transportOf = (name: ModuleName) => (nativeModule('AmwellModule') ? nativeModule(name) : simulator());

const run = (name: ModuleName, task: (transport: Transport, own: Session) => Promise<unknown>) =>
  new Promise((resolve, reject) => {
    const own = session;
    const transport = transportOf(name);
    if (!transport) throw unavailable();
    own.rejectCalls.add(reject);
    task(transport, own)
      .then(resolve, reject)
      .finally(() => own.rejectCalls.delete(reject));
  });

/** Clears the sign-in at once, closes the vendor's pages, rejects in-flight calls and drops later events. */
export const logOut = async () => {
  const ended = session;
  session = newSession();
  for (const reject of ended.rejectCalls) reject(unauthorized());
  openGate();
  const tellVendor = () => transportOf('AmwellModule')?.call('logOut', []);
  // A native login can't be interrupted. It is undone when it ends, and the next patient's waits for that.
  const undoLogins = logins.size > 0 && Promise.allSettled(logins).then(tellVendor);
  loggedOut = Promise.allSettled([loggedOut, tellVendor(), undoLogins]);
};

export const loginWithToken = async (token: string) => {
  const endSignIn = beginTelehealthSignIn();
  await run('AmwellModule', async (transport, own) => {
    await loggedOut;
    if (own !== session) return;
    const login = transport.call('loginWithToken', [token]);
    logins.add(login);
    await login.finally(() => logins.delete(login));
    own.isSignedIn = true;
    if (own === session) openGate();
  }).finally(endSignIn);
};

const call = (name: ModuleName, operation: string, args: unknown[]) =>
  run(name, async (transport, own) => {
    await waitForSignIn();
    if (own !== session || !own.isSignedIn) throw unauthorized();
    return transport.call(operation, args);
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
      if (session.isSignedIn) listener(payload);
    }) ?? { remove() {} },
});
