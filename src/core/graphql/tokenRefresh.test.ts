/*
 * Drives both real clients, the store and the token store against a mocked `fetch`, and checks
 * which tokens reach the endpoints, what the callers get and who is signed in afterwards.
 * `services` installs the mock and returns its records, `signIn` stores tokens through the store,
 * and `ask` reduces a mutation's outcome to a word. Clients and stores live on from test to test,
 * so each one starts with a sign-out.
 */
import { gql } from '@apollo/client';
import { recordFor } from '#/core/session/phone.fixture';
import { koloAuth } from '#/core/session/tokenStore';
import { store } from '#/core/store';
import { actions, selectors } from '#/core/store/auth';
import b2cClient from './b2cClient';
import hostClient from './hostClient';

// Jest hoists this call above the imports, so the map has to live inside the factory.
jest.mock('expo-secure-store', () => {
  const kept = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => kept.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void kept.set(key, value),
    deleteItemAsync: async (key: string) => void kept.delete(key),
  };
});
jest.mock('expo-web-browser', () => ({
  openAuthSessionAsync: jest.fn(async () => ({ type: 'dismiss' })),
  openBrowserAsync: jest.fn(),
}));

type Tenant = 'gives tokens' | 'refuses' | 'is out of reach' | 'fails' | 'says nothing of use';

const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time));
const json = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });

/** Mocks both endpoints and the tenant, and records their requests. */
const services = (tenant: Tenant) => {
  const seen = {
    tokenRequests: [] as URLSearchParams[],
    tokens: [] as (string | null)[],
    withdrawn: new Set<string>(),
  };
  // A refresh token works once. A second request with the same one is refused even by a tenant
  // that gives tokens, so a duplicate refresh would end in a sign-out.
  const spent = new Set<string | null>();
  const answers: Record<Tenant, () => Response> = {
    'gives tokens': () => {
      const { accessToken, refreshToken } = recordFor('ada');
      return json({ access_token: accessToken, refresh_token: refreshToken });
    },
    refuses: () => json({ error: 'invalid_grant' }, 400),
    'is out of reach': () => {
      throw new TypeError('Failed to fetch');
    },
    fails: () => json({ error: 'server_error' }, 503),
    'says nothing of use': () => new Response('<p>Sign in to this hotel network</p>'),
  };
  global.fetch = async (address, options) => {
    if (String(address).includes('/oauth2/v2.0/token')) {
      const form = new URLSearchParams(String(options?.body));
      seen.tokenRequests.push(form);
      // Keeps the token request open long enough for other operations to queue, or for the patient
      // to change meanwhile.
      await wait(20);
      const isSpent = spent.has(form.get('refresh_token'));
      spent.add(form.get('refresh_token'));
      return isSpent ? answers.refuses() : answers[tenant]();
    }
    const token = new Headers(options?.headers).get('authorization');
    seen.tokens.push(token);
    await wait(10);
    // The rejection comes with status 200. `TokenRefreshOnErrorLink` recognises it by the error's
    // `name`, not by its message.
    return seen.withdrawn.has(token ?? '')
      ? json({ errors: [{ name: 'TokenExpiredError', message: 'jwt expired' }] })
      : json({ data: { ok: true } });
  };
  return seen;
};

const mutation = gql`
  mutation Ask {
    ok
  }
`;
/**
 * A mutation that never settles yields neither word; `within` turns that into 'not answered' when
 * its time is up.
 */
const ask = (client = hostClient) =>
  client.mutate({ mutation }).then(
    () => 'answered',
    () => 'failed',
  );
/** An answer that is expected gets more time than one that isn't: the machine may be busy. */
const within = (answer: Promise<string>, expected: string) =>
  Promise.race([answer, wait(expected === 'not answered' ? 200 : 4000).then(() => 'not answered')]);
/**
 * Alternates between the clients, to show that they share one refresh and not one each.
 */
const askFour = (expected: string) =>
  Promise.all([ask(), ask(b2cClient), ask(), ask(b2cClient)].map(answer => within(answer, expected)));
const person = () => selectors.userIdSelector(store.getState());
/**
 * Returns the record, so that a test can compare the tokens sent later with the ones stored here.
 */
const signIn = async (record = recordFor('ada')) => {
  await store.dispatch(actions.authSet(record.accessToken, record.refreshToken));
  return record;
};

// Replaces the last test's `fetch` before signing out, so that a straggling request can't obtain
// tokens.
beforeEach(async () => {
  services('refuses');
  await store.dispatch(actions.clearAuth());
});

// A refusal signs the patient out, and the mutations stay unanswered. The three other failures say
// nothing about the patient, who stays signed in while the four operations fail. In each case the
// four share one token request.
test.each<[Tenant, result: string, tokenRequests: number, signedIn: string]>([
  ['gives tokens', 'answered', 1, 'ada'],
  ['refuses', 'not answered', 1, ''],
  ['is out of reach', 'failed', 1, 'ada'],
  ['fails', 'failed', 1, 'ada'],
  ['says nothing of use', 'failed', 1, 'ada'],
])(
  'four requests with 4 minutes left on the token, and a tenant that %s: %s',
  async (tenant, result, tokenRequests, signedIn) => {
    const old = await signIn(recordFor('ada', 4));
    const seen = services(tenant);
    expect(await askFour(result)).toEqual(Array(4).fill(result));
    await wait(5);
    const stored = await koloAuth.getCurrent();
    expect(seen.tokenRequests).toHaveLength(tokenRequests);
    // Without a new token nothing reaches the endpoints: the old one isn't sent, although it has
    // four minutes left.
    expect(seen.tokens).toEqual(result === 'answered' ? Array(4).fill(`Bearer ${stored?.accessToken}`) : []);
    // The old token survives exactly when the operations fail. It is replaced on success and gone
    // after a refusal.
    expect(stored?.accessToken === old.accessToken).toBe(result === 'failed');
    expect(person()).toBe(signedIn);
  },
);

// The tenant's answer concerns the old tokens, so it mustn't touch what was stored in the
// meantime. In the last row the refusal comes after the same patient's new sign-in, and the
// waiting operations go on with the new token.
test.each<[string, Tenant, meanwhile: () => Promise<unknown>, result: string, signedIn: string]>([
  ['signs out', 'gives tokens', () => store.dispatch(actions.clearAuth()), 'not answered', ''],
  ['gives way to another', 'gives tokens', () => signIn(recordFor('bob')), 'not answered', 'bob'],
  ['gives way to another, and is refused', 'refuses', () => signIn(recordFor('bob')), 'not answered', 'bob'],
  ['signs in anew', 'refuses', () => signIn(recordFor('ada')), 'answered', 'ada'],
])('during the token request the patient %s', async (_, tenant, meanwhile, result, signedIn) => {
  await signIn(recordFor('ada', 4));
  const seen = services(tenant);
  const answers = askFour(result);
  // Ten milliseconds fall in the middle of the tenant's twenty, so the change happens while the
  // request is under way.
  await wait(10);
  await meanwhile();
  const stored = await koloAuth.getCurrent();
  expect(await answers).toEqual(Array(4).fill(result));
  await wait(5);
  expect(seen.tokens).toEqual(result === 'answered' ? Array(4).fill(`Bearer ${stored?.accessToken}`) : []);
  // `stored` was read before the tenant answered; equality shows that the late answer neither
  // overwrote nor removed it.
  expect(await koloAuth.getCurrent()).toEqual(stored);
  expect([stored?.userId ?? '', person()]).toEqual([signedIn, signedIn]);
});

test('a rejected token is refreshed once, and every request is retried', async () => {
  const { accessToken } = await signIn();
  const seen = services('gives tokens');
  // The token is still valid by its own expiry, so `TokenRefreshLink` lets it pass and only the
  // endpoint's rejection starts the refresh.
  seen.withdrawn.add(`Bearer ${accessToken}`);
  expect(await Promise.all([ask(), ask(), ask()])).toEqual(Array(3).fill('answered'));
  const renewed = (await koloAuth.getCurrent())?.accessToken;
  // The order shows the queue at work: no retry leaves before all three first attempts, and each
  // retry carries the renewed token.
  expect(seen.tokens).toEqual([
    ...Array(3).fill(`Bearer ${accessToken}`),
    ...Array(3).fill(`Bearer ${renewed}`),
  ]);
  expect(seen.tokenRequests).toHaveLength(1);
});

test('a late rejection of an already replaced token triggers no refresh', async () => {
  const { accessToken } = await signIn();
  const seen = services('gives tokens');
  seen.withdrawn.add(`Bearer ${accessToken}`);
  const answer = ask();
  // The links work asynchronously, so the test waits until the request has left with the old token
  // before replacing it.
  while (!seen.tokens.length) await wait(0);
  const renewed = await signIn();
  expect(await answer).toBe('answered');
  expect(seen.tokens).toEqual([`Bearer ${accessToken}`, `Bearer ${renewed.accessToken}`]);
  // The token rejected is no longer the stored one, so the retry simply takes the stored one.
  expect(seen.tokenRequests).toEqual([]);
});

test('a mutation stays unanswered after a sign-out', async () => {
  await signIn();
  const seen = services('gives tokens');
  const answer = ask();
  while (!seen.tokens.length) await wait(0);
  void store.dispatch(actions.clearAuth());
  // The endpoint would have answered after 10 ms, so the 200 ms that `within` allows are enough to
  // notice an answer.
  expect(await within(answer, 'not answered')).toBe('not answered');
});

test('a mounted query is sent again for the next patient, and shows no error of the last one’s', async () => {
  await signIn();
  const seen = services('gives tokens');
  const shown: unknown[] = [];
  const query = gql`
    query Mounted {
      ok
    }
  `;
  // Errors are recorded as their message, which is truthy. An error shown at the change of patient
  // would therefore fail the last check, while the empty results of loading are filtered out.
  const mounted = hostClient
    .watchQuery({ query })
    .subscribe(({ data, error }) => shown.push(error?.message ?? data));
  while (!seen.tokens.length) await wait(0);
  const next = await signIn(recordFor('bob'));
  while (!shown.some(Boolean)) await wait(1);
  mounted.unsubscribe();
  expect(seen.tokens.at(-1)).toBe(`Bearer ${next.accessToken}`);
  expect(shown.filter(Boolean)).toEqual([{ ok: true }]);
});

test('the launch and the Apollo links share one token request', async () => {
  // Writes the tokens past the store, as a launch finds them: in storage, with no one signed in
  // yet.
  await koloAuth.replace(recordFor('ada', 4));
  const seen = services('gives tokens');
  await store.dispatch(actions.initAuth());
  expect(await askFour('answered')).toEqual(Array(4).fill('answered'));
  expect(seen.tokenRequests).toHaveLength(1);
  expect(selectors.isLoadingSelector(store.getState())).toBe(false);
});

test('an offline launch keeps the patient signed in, and the next request retries the refresh', async () => {
  // The token ran out an hour ago, so the launch has to try a refresh.
  const old = recordFor('ada', -60);
  await koloAuth.replace(old);
  services('is out of reach');
  await store.dispatch(actions.initAuth());
  // `initAuth` can resolve before the loading state ends, so the test polls for that.
  while (selectors.isLoadingSelector(store.getState())) await wait(1);
  expect([person(), selectors.isAuthenticatedSelector(store.getState())]).toEqual(['ada', true]);
  const seen = services('gives tokens');
  expect(await ask()).toBe('answered');
  // The failed attempt left the old refresh token in place, and the next request uses it.
  expect(seen.tokenRequests.map(form => form.get('refresh_token'))).toEqual([old.refreshToken]);
});

test('tokens that come after 15 seconds are too late for the request, but not for the next ones', async () => {
  await signIn(recordFor('ada', 4));
  const seen = services('gives tokens');
  const answerAtOnce = global.fetch;
  // Delays the requests to the endpoints as well as those to the tenant, which counts for the
  // second operation below.
  global.fetch = async (...request) => {
    await wait(16_000);
    return answerAtOnce(...request);
  };
  jest.useFakeTimers();
  const answer = ask();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await answer).toBe('failed');
  const second = ask();
  // The second operation starts at 15 s and joins the open token request, which is answered just
  // after 16 s. Its own request then takes another 16 s and ends after about 32 s, within the 35 s
  // reached here.
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await second).toBe('answered');
  jest.useRealTimers();
  global.fetch = answerAtOnce;
  expect(await ask()).toBe('answered');
  // Three operations, one token request: the late tokens were stored and not thrown away.
  expect(seen.tokenRequests).toHaveLength(1);
  expect(person()).toBe('ada');
});

test('a guest can query only the host endpoint, without a token', async () => {
  // Silences `errorLoggerLink`, which logs the expected failure.
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const seen = services('gives tokens');
  expect(await Promise.all([ask(), ask(b2cClient)])).toEqual(['answered', 'failed']);
  // A single entry, and it is null: the host request went out without the header, and the other
  // was stopped by `checkTokenLink` before `fetch`.
  expect(seen.tokens).toEqual([null]);
});
