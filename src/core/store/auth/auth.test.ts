/*
 * Runs the auth actions against the real store, with encrypted storage, the browser window and the
 * network replaced. Before each test one patient is signed in and leaves data in both GraphQL
 * caches and in the address. The tests then sign in, sign out, renew or relaunch, and check what
 * remains in the store, the caches and storage, and that loading ends even when a step fails.
 */
import { gql } from '@apollo/client';
import { alerts, encryptedStore, keyValueStore, WindowBlockedError, webSession } from '@wren/device';
import { onAccountLeaving } from '#/core/accountCleanup';
import b2cClient from '#/core/graphql/b2cClient';
import hostClient from '#/core/graphql/hostClient';
import { recordFor } from '#/core/session/phone.fixture';
import { koloAuth } from '#/core/session/tokenStore';
import { actions as addressActions } from '#/core/store/address';
import { initI18next } from '#/translation/initI18next';
import { store } from '..';
import { actions, selectors } from '.';

// Jest hoists this call above the imports, so the modules imported here already get the empty
// object.
jest.mock('expo-web-browser', () => ({}));
initI18next();

/**
 * Stands in for encrypted storage. Tokens outlive a reset of the store, as they would a restart,
 * and a test can make a single read or write fail.
 */
const kept = new Map<string, string>();
jest.spyOn(encryptedStore, 'get').mockImplementation(async key => kept.get(key) ?? null);
const write = jest
  .spyOn(encryptedStore, 'set')
  .mockImplementation(async (key, value) => void kept.set(key, value));
jest.spyOn(encryptedStore, 'remove').mockImplementation(async key => void kept.delete(key));

const query = gql`
  query Name {
    name
  }
`;
/**
 * Goes through `authSet`, so it also clears the data of a different patient who was signed in
 * before.
 */
const signIn = ({ accessToken, refreshToken } = recordFor('ada')) =>
  store.dispatch(actions.authSet(accessToken, refreshToken));
/** What is left on the device of the previous patient. */
const traces = () => ({
  host: hostClient.readQuery({ query }),
  serviceLayer: b2cClient.readQuery({ query }),
  city: store.getState().address.city,
});
const untouched = { host: { name: 'Ada' }, serviceLayer: { name: 'Ada' }, city: 'Phoenix' };
const gone = { host: null, serviceLayer: null, city: '' };
const storedAddress = async () => JSON.parse((await keyValueStore.get('KOLO::ADDRESS')) ?? '{}');

// The order matters: the caches and the address are filled last, because signing out would empty
// them. The window stays blocked unless a test replaces this mock, so the sign-out here also has
// to cope with that.
beforeEach(async () => {
  jest.spyOn(webSession, 'open').mockRejectedValue(new Error('blocked'));
  await store.dispatch(actions.clearAuth());
  await signIn();
  for (const client of [hostClient, b2cClient]) client.writeQuery({ query, data: { name: 'Ada' } });
  store.dispatch(addressActions.setAddress({ line1: '12 Esplanade', city: 'Phoenix' }));
});

test("stops loading when another patient's sign-in can’t be stored", async () => {
  // By the time this write fails, leaving the first patient's account has reset the store to
  // "loading". Without the `finally` in `authSet` it would stay so.
  write.mockRejectedValueOnce(new Error('full'));
  await expect(signIn(recordFor('bob'))).rejects.toThrow('full');
  expect(selectors.isLoadingSelector(store.getState())).toBe(false);
});

test.each([
  ['the same patient signs in again', () => signIn(), untouched, 'ada'],
  ['another patient signs in', () => signIn(recordFor('bob')), gone, 'bob'],
  [
    'the patient signs out, and the logout page is blocked',
    () => store.dispatch(actions.clearAuth()),
    gone,
    '',
  ],
])('what stays when %s', async (_, step, left, userId) => {
  await step();
  expect(traces()).toEqual(left);
  expect(selectors.userIdSelector(store.getState())).toBe(userId);
  // After a sign-out there is no record, which the fallback turns into the empty id that the store
  // has too.
  expect((await koloAuth.getCurrent())?.userId ?? '').toBe(userId);
  const { city, line1 } = await storedAddress();
  // Compares by identity: in the two cases that expect `gone`, the stored street must have
  // disappeared. The stored city remains in all three, although the store's own city is empty.
  expect([city, line1]).toEqual(['Phoenix', left === gone ? undefined : '12 Esplanade']);
});

test("services are notified once of the sign-out while the tokens still work; one that hangs doesn't block it", async () => {
  // The listener below never settles, so the sign-out can finish only through a time limit, which
  // fake timers reach without a real wait.
  jest.useFakeTimers();
  const heard: unknown[] = [];
  const stop = onAccountLeaving(async () => {
    // Reads the record during the notification: finding the patient's id shows that the tokens
    // haven't been deleted yet.
    heard.push((await koloAuth.getCurrent())?.userId);
    return new Promise(() => {});
  });
  // Both sign-outs start before either has finished, and the single entry in `heard` shows that
  // the second didn't notify again.
  const ends = Promise.all([store.dispatch(actions.clearAuth()), store.dispatch(actions.clearAuth())]);
  expect(selectors.isLoadingSelector(store.getState())).toBe(true);
  await jest.advanceTimersByTimeAsync(3000);
  await ends;
  stop();
  jest.useRealTimers();
  expect(heard).toEqual(['ada']);
  expect(selectors.isLoadingSelector(store.getState())).toBe(false);
});

test('a failed sign-in resolves with nothing, stops loading, and tells the patient', async () => {
  const told = jest.spyOn(alerts, 'show').mockImplementation();
  await store.dispatch(actions.clearAuth());
  const { accessToken } = recordFor('ada');
  // The first attempt is blocked, and later ones return with a code. The second then fails at
  // storing the tokens, and the third succeeds, hence two messages for three attempts.
  jest
    .spyOn(webSession, 'open')
    .mockRejectedValueOnce(new WindowBlockedError())
    .mockResolvedValue({ type: 'success', url: `${webSession.redirectUri}?code=1` });
  global.fetch = async () => new Response(JSON.stringify({ access_token: accessToken, refresh_token: 'r' }));
  // The blocked attempt never gets as far as writing, so this failure is left for the second one.
  write.mockRejectedValueOnce(new Error('full'));
  expect(await store.dispatch(actions.logIn())).toBeUndefined();
  expect(await store.dispatch(actions.logIn())).toBeUndefined();
  expect(selectors.isAuthenticatedSelector(store.getState())).toBe(false);
  expect(told.mock.calls.map(([, message]) => message)).toEqual([
    'Your browser blocked the sign-in window. Allow pop-ups for this page and try again.',
    'Please try again in a moment.',
  ]);
  expect(await store.dispatch(actions.logIn())).toMatchObject({ access_token: accessToken });
  expect(selectors.isAuthenticatedSelector(store.getState())).toBe(true);
  expect(selectors.isLoadingSelector(store.getState())).toBe(false);
});

test('a launch that can’t read the tokens starts as a guest, and deletes none', async () => {
  // Resets the store without signing out, so the tokens stay in storage as they do at a fresh
  // launch.
  store.dispatch({ type: 'GLOBAL::RESET' });
  jest.spyOn(encryptedStore, 'get').mockRejectedValueOnce(new Error('locked'));
  await store.dispatch(actions.initAuth());
  expect([
    selectors.isAuthenticatedSelector(store.getState()),
    selectors.isLoadingSelector(store.getState()),
  ]).toEqual([false, false]);
  // Only one read was made to fail, so this one shows that the tokens are still there.
  expect((await koloAuth.getCurrent())?.userId).toBe('ada');
});

test('a renewal that returns no refresh token keeps the old one', async () => {
  const before = await koloAuth.getCurrent();
  const { accessToken } = recordFor('ada', 90);
  // The response has no `refresh_token`, so the renewal falls back on that of the record it
  // renews.
  global.fetch = async () => new Response(JSON.stringify({ access_token: accessToken }));
  await store.dispatch(actions.refreshAuth());
  expect(await koloAuth.getCurrent()).toMatchObject({ accessToken, refreshToken: before?.refreshToken });
});

// A 400 counts as a refusal of the refresh token and ends the session. After 429 or 503 the
// patient keeps the existing tokens.
test.each([
  [400, false],
  [429, true],
  [503, true],
])('after a renewal that fails with %i the patient is still signed in: %s', async (status, isSignedIn) => {
  global.fetch = async () => new Response(JSON.stringify({ error: 'no' }), { status });
  // Resolves even when the renewal fails, and waits for a sign-out under way, so the state can be
  // checked at once.
  await store.dispatch(actions.refreshAuth());
  expect(selectors.isAuthenticatedSelector(store.getState())).toBe(isSignedIn);
});
