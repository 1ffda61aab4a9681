/*
 * Runs the two vendor modules through `connection.ts` against a fake native module or a fake
 * simulator server, on Jest's fake clock. Without `installNative`, calls reach the stubbed
 * `fetch`, which records them in `sent` and answers from `responses`. `watch` makes a call's state
 * readable while it is still pending, and `later` moves the clock. The session and the sign-in
 * gate live in modules that the tests share, so a sign-out follows each test.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { appUser } from '../appUser';
import { AmwellMessagingModule } from './AmwellMessagingModule';
import { AmwellModule } from './AmwellModule';
import { setUpTelehealth } from './connection';
import { beginTelehealthSignIn } from './signInGate';

/**
 * Jest hoists `jest.mock` above the imports and lets its factory use only outer variables whose
 * names begin with `mock`. The lookup reads the variable at call time, so a test can replace the
 * object.
 */
let mockNativeModules: Record<string, object> = {};
jest.mock('expo', () => ({ requireOptionalNativeModule: (name: string) => mockNativeModules[name] ?? null }));
jest.mock('../files', () => ({
  files: {
    read: async (uri: string) => ({ name: 'picked.png', type: 'image/png', base64: `bytes of ${uri}` }),
  },
}));

/**
 * Also runs promise callbacks, so `later()` settles whatever is ready without moving the clock.
 */
const later = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);
const never = () => new Promise<never>(() => {});
/**
 * Resolves without waiting for the vendor's answer, which holds up only the next login.
 */
const signOut = () => {
  appUser.leave();
  return AmwellModule.logOut();
};

/** Tracks a call's current state: its result or its error code. */
const watch = (call: Promise<unknown>) => {
  // A call that resolves without a value changes the outcome from 'pending' to undefined, so
  // undefined means success for `loginWithToken`.
  const state = { outcome: 'pending' as unknown };
  call.then(
    result => Object.assign(state, { outcome: result }),
    error => Object.assign(state, { outcome: error.code }),
  );
  return state;
};

/**
 * Installs no `AmwellMessagingModule`, which the first test relies on.
 */
const installNative = () => {
  const native = {
    loginWithToken: jest.fn(async (_token: string) => {}),
    logOut: jest.fn(),
    getPracticeSourceId: jest.fn(async () => 'native practice'),
    addListener: jest.fn(),
  };
  mockNativeModules = { AmwellModule: native };
  return native;
};

let sent: { operation: string; args: unknown[]; authorization?: string }[];
let responses: Record<string, () => object | Promise<object>>;

beforeEach(() => {
  jest.useFakeTimers();
  mockNativeModules = {};
  sent = [];
  // The event poll never answers, as an idle long poll would; an immediate answer would make the
  // loop poll again without end.
  responses = { loginWithToken: () => ({ result: { token: 'session', cursor: 0 } }), events: never };
  // Makes calls require a sign-in from here on. Passing undefined later removes only the address,
  // not that requirement.
  setUpTelehealth('http://sandbox/telehealth');
  globalThis.fetch = (async (address: string, { body, headers }: { body: string; headers: HeadersInit }) => {
    const operation = address.replace('http://sandbox/telehealth/', '');
    sent.push({
      operation,
      args: JSON.parse(body),
      authorization: new Headers(headers).get('authorization') ?? undefined,
    });
    return Response.json(await responses[operation]());
  }) as typeof fetch;
});

afterEach(signOut);

test('a native module wins over the simulator, which then doesn’t replace the other module either', async () => {
  const native = installNative();
  await AmwellModule.loginWithToken('token');
  expect(await AmwellModule.getPracticeSourceId()).toBe('native practice');
  // The simulator has an address here, yet isn't used, because `AmwellModule` exists natively.
  await expect(AmwellMessagingModule.getContacts()).rejects.toMatchObject({ code: 'UNAVAILABLE' });
  expect(native.loginWithToken).toHaveBeenCalledWith('token');
  expect(sent).toEqual([]);
});

test('the simulator gets the arguments, with file contents inlined, and its refusals become rejections', async () => {
  responses.uploadAttachment = () => ({ error: { code: 'TOO_BIG', message: 'Too big.' } });
  responses.sendReply = () => ({});
  responses.getVitals = () => Promise.reject(new TypeError('Network request failed'));
  await AmwellModule.loginWithToken('token');

  const upload = AmwellModule.uploadAttachment({
    uri: '/private/var/a',
    type: 'text/plain',
    fileName: 'a.txt',
    size: 1,
  });
  await expect(upload).rejects.toMatchObject({ code: 'TOO_BIG', message: 'Too big.' });
  await AmwellMessagingModule.sendReply('hash', 'RE:', 'Thanks', false, 'file:///b');
  // The login and the first event poll were sent before these two. The upload is named by its
  // attachment, 'a.txt', while the reply takes the name that the mocked file has, 'picked.png'.
  expect(sent.slice(-2)).toMatchObject([
    {
      authorization: 'Bearer session',
      args: [{ name: 'a.txt', base64Data: 'bytes of /private/var/a' }],
    },
    { args: ['hash', 'RE:', 'Thanks', false, { name: 'picked.png', base64Data: 'bytes of file:///b' }] },
  ]);
  await expect(AmwellModule.getVitals()).rejects.toMatchObject({ code: 'UNAVAILABLE' });
});

test('with neither, every call rejects and no request is sent', async () => {
  setUpTelehealth(undefined);
  const calls = [
    AmwellModule.loginWithToken('token'),
    AmwellModule.getConsumer(),
    AmwellMessagingModule.getTopics(),
  ].map(watch);
  await later();
  expect(calls.map(({ outcome }) => outcome)).toEqual(['UNAVAILABLE', 'UNAVAILABLE', 'UNAVAILABLE']);
  expect(sent).toEqual([]);
});

test.each<[string, (endSignIn: () => void) => unknown, string]>([
  ['succeeds', () => AmwellModule.loginWithToken('token'), 'native practice'],
  ['gives up', endSignIn => endSignIn(), 'UNAUTHORIZED'],
  ['takes 10 s', () => later(1), 'UNAUTHORIZED'],
])('a call waits for a sign-in until that %s', async (_, happen, outcome) => {
  installNative();
  // The call comes before the sign-in is announced, as when a screen's effects run before its
  // provider's. The gate looks only after a microtask, so it still sees the sign-in. Its 10 s
  // start at once: at 9,999 ms the call is pending, and 1 ms later it is released without a
  // session.
  const call = watch(AmwellModule.getPracticeSourceId());
  const endSignIn = beginTelehealthSignIn();
  await later(9999);
  expect(call.outcome).toBe('pending');
  await happen(endSignIn);
  await later();
  expect(call.outcome).toBe(outcome);
});

test.each<[string, (endSignIn: () => void) => unknown, unknown]>([
  ['once it is renewed', () => AmwellModule.loginWithToken('token'), []],
  ['and fails if that gives up', endSignIn => endSignIn(), 'UNAUTHORIZED'],
])('a secure message’s call refused by an expired sign-in is sent again %s', async (_, happen, outcome) => {
  // The first refusal starts a pause of 500 ms, within which the new sign-in is announced. The
  // second check then waits at the gate, and 5,000 ms is still within its 10 s. If the sign-in
  // gives up, the call is sent once more, and this second refusal reaches the caller.
  responses.getContacts = () => ({ error: { code: 'UNAUTHORIZED', message: 'Expired' } });
  await AmwellModule.loginWithToken('token');
  const call = watch(AmwellMessagingModule.getContacts());
  await later();
  const endSignIn = beginTelehealthSignIn();
  await later(5000);
  expect(call.outcome).toBe('pending');
  responses.loginWithToken = () => {
    responses.getContacts = () => ({ result: [] });
    return { result: { token: 'renewed', cursor: 0 } };
  };
  await happen(endSignIn);
  await later();
  expect(call.outcome).toEqual(outcome);
});

test('a sign-out leaves in-flight calls unanswered, refuses new ones and drops later events', async () => {
  const native = installNative();
  const listener = jest.fn();
  AmwellModule.addListener('AmwellEvent', listener);
  // The function that `connection.ts` registered with the native module, so calling it raises an
  // event as the vendor would.
  const raise = native.addListener.mock.calls[0][1];
  await AmwellModule.loginWithToken('token');
  let answer = (_: string) => {};
  native.getPracticeSourceId.mockImplementationOnce(
    () =>
      new Promise(resolve => {
        answer = resolve;
      }),
  );
  const underWay = watch(AmwellModule.getPracticeSourceId());
  await later();
  raise({ eventName: 'chatOpen' });

  // Not awaited: the patient has left as soon as `signOut` returns, so the event raised next is
  // already dropped, although the listener was never removed.
  void signOut();
  raise({ eventName: 'chatSend' });
  answer('the last patient’s practice');
  const next = watch(AmwellModule.getPracticeSourceId());
  await later();
  expect([underWay.outcome, next.outcome]).toEqual(['pending', 'UNAUTHORIZED']);
  expect(listener.mock.calls).toEqual([[{ eventName: 'chatOpen' }]]);
  expect(native.logOut).toHaveBeenCalled();
});

test('a native login that finishes after sign-out doesn’t replace the next patient’s', async () => {
  const native = installNative();
  let signedIn: string | undefined;
  // The first login would end at 5,000 ms and the second, if it didn't wait, at about 110 ms, so
  // the first would overwrite it. Instead the second waits until the first has ended and been
  // undone by `logOut`, and ends at about 5,100 ms.
  native.loginWithToken.mockImplementation(async token => {
    await new Promise(resolve => setTimeout(resolve, token === 'first' ? 5000 : 100));
    signedIn = token;
  });
  native.logOut.mockImplementation(() => {
    signedIn = undefined;
  });
  const first = watch(AmwellModule.loginWithToken('first'));
  await later(10);
  await signOut();
  const second = watch(AmwellModule.loginWithToken('second'));
  await later(6000);
  expect([first.outcome, second.outcome, signedIn]).toEqual(['pending', undefined, 'second']);
});

test('a vendor that never answers logOut keeps the next patient out for 15 s only', async () => {
  const native = installNative();
  await AmwellModule.loginWithToken('first');
  // Only this one `logOut` hangs; the one in `afterEach` returns at once.
  native.logOut.mockImplementationOnce(never);
  await signOut();
  const second = watch(AmwellModule.loginWithToken('second'));
  await later(14_999);
  expect(second.outcome).toBe('pending');
  await later(1);
  expect(second.outcome).toBeUndefined();
});

test('a classic React Native module works like one of Expo’s', async () => {
  // `NativeEventEmitter` expects a module to have `removeListeners` as well as `addListener`. The
  // next line empties Expo's lookup, so the module can only be found in `NativeModules`.
  const classic = { ...installNative(), removeListeners: jest.fn() };
  mockNativeModules = {};
  NativeModules.AmwellModule = classic;
  const listener = jest.fn();
  const subscription = AmwellModule.addListener('AmwellEvent', listener);
  await AmwellModule.loginWithToken('token');
  // Native event emitters all listen on this shared one, so the event doesn't pass through the
  // module's own `addListener`.
  DeviceEventEmitter.emit('AmwellEvent', { eventName: 'chatOpen' });
  expect(listener).toHaveBeenCalledWith({ eventName: 'chatOpen' });
  expect(await AmwellModule.getPracticeSourceId()).toBe('native practice');
  subscription.remove();
  // `NativeModules` is shared and looked up first, so a leftover entry would replace the modules
  // of later tests.
  delete NativeModules.AmwellModule;
});

const GENERIC = 'Something went wrong. Please try again.';

// In the third case the first part is Expo's wrapper and is skipped, and the second loses
// "MailboxFull: " and the trailing "(at App/Mailbox.swift:7)" but keeps "(yours)". The third part
// is never reached. A text of "undefined reason" or none at all gives the generic sentence, while
// the code stays 'FULL'.
test.each([
  ['The mailbox is full.', 'The mailbox is full.'],
  [
    "Call to function 'AmwellModule.getVitals' has been rejected.\n→ Caused by: The mailbox is full.",
    'The mailbox is full.',
  ],
  [
    "FunctionCallException: Calling the 'getVitals' function has failed (at ExpoModulesCore/AsyncFunction.swift:12)\n→ Caused by: MailboxFull: The mailbox (yours) is full. (at App/Mailbox.swift:7)\n→ Caused by: NSError 7",
    'The mailbox (yours) is full.',
  ],
  ['FULL: undefined reason (at ExpoModulesCore/Promise.swift:65)', GENERIC],
  ['', GENERIC],
])('of a native error saying %j the patient reads %j', async (message, text) => {
  const native = installNative();
  await AmwellModule.loginWithToken('token');
  native.getPracticeSourceId.mockRejectedValueOnce(Object.assign(new Error(message), { code: 'FULL' }));
  await expect(AmwellModule.getPracticeSourceId()).rejects.toMatchObject({ code: 'FULL', message: text });
});

// `setUpTelehealth` can't be undone, so this test loads a fresh copy of the modules, in which it
// was never called. `require` is needed because the import at the top holds the copy already set
// up.
test('a host that signs its patients in natively needs no sign-in here', () =>
  jest.isolateModulesAsync(async () => {
    installNative();
    const { AmwellModule: module } = require('./AmwellModule');
    expect(await module.getPracticeSourceId()).toBe('native practice');
  }));
