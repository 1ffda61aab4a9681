/*
 * Runs the sign-in, password reset, token refresh and logout flows against a mocked tenant. The
 * helper `tenant` replaces both ways of opening a window as well as `global.fetch`, and returns
 * two arrays that fill while a flow runs. A test therefore queues the redirect answers first,
 * triggers the flow next, and compares the opened pages and posted forms last. The stored flag
 * decides which registration and policy a flow is expected to use.
 */
import { createHash } from 'node:crypto';
import { keyValueStore, webSession } from '@wren/device';
import StorageKeys from '#/core/StorageKeys';
import { settings } from '#/core/settings';
import { triggerLogOutFlow, triggerPasswordResetFlow, triggerSignUpSignInFlow } from './identityProvider';
import { recordFor } from './phone.fixture';
import { getTokenFromPassword, getTokenFromRefreshToken } from './tokenRequests';
import { koloAuth } from './tokenStore';

jest.mock('expo-web-browser', () => ({}));

const { clientId, clientIdV2, scope, scopeV2, address, tenantId } = settings.identity;
const tokens = { access_token: 'new', refresh_token: 'newer' };

/**
 * Mocks the tenant: each opened page redirects with the next query string. Records the pages and posted
 * forms.
 */
const tenant = (...answers: string[]) => {
  const opened: URL[] = [];
  const posted: { path: string; form: Record<string, string> }[] = [];
  const show = async (pageAddress: string | Promise<string>) => {
    // The address may still be a promise, because the flow opens its window before the URL is
    // ready.
    opened.push(new URL(await pageAddress));
    // Answers are used up in order, one per opened page. An empty queue means the window was
    // dismissed, so `tenant()` without arguments simulates a patient who closes it.
    const answer = answers.shift();
    return answer === undefined
      ? { type: 'dismiss' as const }
      : { type: 'success' as const, url: `${webSession.redirectUri}?${answer}` };
  };
  jest.spyOn(webSession, 'open').mockImplementation(show);
  jest.spyOn(webSession, 'reopen').mockImplementation(show);
  // This is a plain assignment, not a spy, so it stays in force until another test assigns
  // `global.fetch` again.
  global.fetch = async (url, options) => {
    posted.push({
      path: String(url).replace(`${address}/${tenantId}/`, ''),
      form: Object.fromEntries(new URLSearchParams(String(options?.body))),
    });
    return new Response(JSON.stringify(tokens));
  };
  return { opened, posted };
};

const setSignUpV2 = (value: string) =>
  keyValueStore.set(StorageKeys.FEATURE_FLAGS, JSON.stringify({ signUpV2: value }));

// With the flag off, the policy doesn't depend on the second factor; with it on, the second factor
// picks between two policies of the second registration.
test.each([
  ['false', true, 'B2C_1A_signup_signin_rebrand', clientId, scope],
  ['true', true, 'B2C_1A_TWILIO_MFA_SIGNIN_REBRAND', clientIdV2, scopeV2],
  ['true', false, 'B2C_1A_STANDARD_SIGNIN_REBRAND', clientIdV2, scopeV2],
])('sign-in with the flag %s and a second factor %s', async (flag, mfa, policy, client_id, ownScope) => {
  await setSignUpV2(flag);
  const { opened, posted } = tenant('code=abc');
  expect(await triggerSignUpSignInFlow(mfa)).toEqual(tokens);
  const asked = {
    client_id,
    redirect_uri: webSession.redirectUri,
    scope: `openid offline_access ${ownScope}`,
  };
  const [{ path, form }] = posted;
  expect(`${opened[0].origin}${opened[0].pathname}`).toBe(
    `${address}/${tenantId}/${policy}/oauth2/v2.0/authorize`,
  );
  // Comparing lists of entries checks the order of the parameters too, which comparing objects
  // would ignore. The expected challenge is recomputed from the verifier posted later, which
  // proves that both requests belong to the same pair.
  expect([...opened[0].searchParams]).toEqual(
    Object.entries({
      ...asked,
      prompt: 'login',
      response_type: 'code',
      response_mode: 'query',
      code_challenge: createHash('sha256').update(form.code_verifier).digest('base64url'),
      code_challenge_method: 'S256',
    }),
  );
  expect(path).toBe(`${policy}/oauth2/v2.0/token`);
  // The verifier is 32 random bytes in unpadded base64url: 256 bits at 6 bits per character need
  // 43 characters.
  expect(Object.entries(form)).toEqual(
    Object.entries({
      grant_type: 'authorization_code',
      ...asked,
      code_verifier: expect.stringMatching(/^[\w-]{43}$/),
      code: 'abc',
    }),
  );
});

test('"forgot password" continues to the password reset page', async () => {
  // The description decodes to "AADB2C90118: forgotten". Its code has to win over `access_denied`,
  // which alone would end the flow as a cancellation. The second answer then serves the reset
  // page.
  const { opened } = tenant('error=access_denied&error_description=AADB2C90118%3A+forgotten', 'code=abc');
  expect(await triggerSignUpSignInFlow(true)).toEqual(tokens);
  expect(opened[1].pathname).toContain('B2C_1A_PasswordReset_rebrand');
});

// In the last row a code arrives together with `access_denied`; the error wins, so nothing is
// posted.
test.each([
  ['the window is closed', triggerSignUpSignInFlow, undefined],
  ['the patient cancels', triggerSignUpSignInFlow, 'error=access_denied&error_description=AADB2C90091'],
  ['a new password is cancelled', triggerPasswordResetFlow, 'error=access_denied&code=abc'],
])('returns no tokens when %s', async (_, flow, answer) => {
  const { posted } = tenant(...(answer ? [answer] : []));
  expect(await flow(true)).toBeUndefined();
  expect(posted).toEqual([]);
});

// The second row has a description without a tenant code and no `error`, which gives "unknown".
// The third has an email address in its description, and the exact message shows that only the
// code gets through.
test.each([
  [triggerSignUpSignInFlow, 'error=server_error', 'server_error'],
  [triggerSignUpSignInFlow, 'code=abc&error_description=no', 'unknown'],
  [
    triggerPasswordResetFlow,
    'error=access_denied&error_description=AADB2C90157:+ada@example.com',
    'AADB2C90157',
  ],
])('any other error fails the sign-in (%#)', async (flow, answer, error) => {
  const { posted } = tenant(answer);
  await expect(flow(true)).rejects.toThrow(new Error(`The sign-in ended with the error ${error}`));
  expect(posted).toEqual([]);
});

// The flag is on in each row, yet a token that names the first client in `azp` or `aud` is
// refreshed with the first registration. Only the token without either claim falls back to the
// flag.
test.each([
  [{ azp: clientId }, clientId, scope],
  [{ aud: clientId }, clientId, scope],
  [{}, clientIdV2, scopeV2],
])('a refresh uses the client id from the token: %j', async (claims, client_id, ownScope) => {
  await setSignUpV2('true');
  const { posted } = tenant();
  const record = recordFor('ada', 60, claims);
  await getTokenFromRefreshToken(record);
  expect(posted[0].path).toBe('B2C_1A_some_policy/oauth2/v2.0/token');
  expect(Object.entries(posted[0].form)).toEqual(
    Object.entries({
      grant_type: 'refresh_token',
      client_id,
      redirect_uri: webSession.redirectUri,
      scope: `openid offline_access ${ownScope}`,
      refresh_token: record.refreshToken,
    }),
  );
});

test("a tenant that doesn't respond counts as a network error after 15 seconds", async () => {
  // The fake clock must be in place before the request starts, or the timeout would run on real
  // time.
  jest.useFakeTimers();
  global.fetch = () => new Promise(() => {});
  // The expectation is attached before the clock moves, so that the rejection already has a
  // handler when it comes.
  const request = expect(getTokenFromPassword('ada', 'secret')).rejects.toThrow('Network request failed');
  await jest.advanceTimersByTimeAsync(15_000);
  await request;
  jest.useRealTimers();
});

test('the logout page opens for a patient, not for a guest', async () => {
  await setSignUpV2('false');
  const { opened } = tenant();
  // No stored record means a guest. The same spy then returns a record, so the two calls differ
  // only in who is signed in.
  const stored = jest.spyOn(koloAuth, 'getCurrent').mockResolvedValue(null);
  await triggerLogOutFlow();
  expect(opened).toEqual([]);
  stored.mockResolvedValue(recordFor('ada'));
  await triggerLogOutFlow();
  expect(opened[0].pathname).toContain('/B2C_1A_some_policy/oauth2/v2.0/logout');
  expect([...opened[0].searchParams]).toEqual(
    Object.entries({ client_id: clientId, post_logout_redirect_uri: webSession.redirectUri }),
  );
});
