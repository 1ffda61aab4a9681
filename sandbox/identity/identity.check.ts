/*
 * Tests the identity provider and the token checks of both GraphQL endpoints through the app's own
 * request function. The helpers go through the real flow: walk submits the pages, codeFor extracts
 * the code from the redirect, and askToken exchanges it. The tests share world "a" and run in
 * order, and several rely on account changes made by earlier ones, so moving or running one alone
 * can make it fail.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { test } from 'node:test';
import { decodeJwt } from 'jose';
import { app } from '../app';
import { type Patient, samplePatients } from '../patients/data';

const CLIENT = 'first-client';
const SIGN_IN = 'B2C_1A_STANDARD_SIGNIN_REBRAND';
const PASSWORD_GRANT = 'B2C_1A_standard_signin_ropc_rebrand';
const RETURN = 'http://localhost/w/a/oauthredirect/';
const VERIFIER = 'a verifier that only the app knows';
const { ben, walter, maximiliana } = samplePatients;

/**
 * An SHA-256 digest in base64url has 43 characters, the exact length that the authorize page
 * demands.
 */
const challenge = createHash('sha256').update(VERIFIER).digest('base64url');
const scopeOf = (client: string) => `openid offline_access https://tenant/${client}/MobileScope`;
/**
 * Changes both client and scope, so that the request is consistent in itself and fails only
 * because the code or refresh token belongs to CLIENT.
 */
const other = { client_id: 'other', scope: scopeOf('other') };
type Form = Record<string, string>;

/** Submits a policy's pages as a browser would, and returns the last response. */
const walk = async (policy: string, pages: Form[], changes: Form = {}) => {
  const query = new URLSearchParams({
    client_id: CLIENT,
    redirect_uri: RETURN,
    response_type: 'code',
    code_challenge: challenge,
    code_challenge_method: 'S256',
    ...changes,
  });
  const address = `/w/a/id/tenant/${policy}/oauth2/v2.0/authorize?${query}`;
  // With an empty list of pages this GET is the whole walk, which is how the redirect address
  // tests use it.
  let answer = await app.request(address);
  for (const answers of pages) {
    // Each page carries the progress so far in its hidden place field. It has to be taken from the
    // latest answer, because a reused one would send the server back to an earlier step.
    const place = (await answer.text()).match(/name="place" value="([^"]+)"/)?.[1] ?? '';
    answer = await app.request(address, { method: 'POST', body: new URLSearchParams({ place, ...answers }) });
  }
  return answer;
};

const codeFor = async ({ email, password }: Patient = ben) => {
  const answer = await walk(SIGN_IN, [{ email, password }]);
  // The redirect is not followed; the code is read from its location header.
  return new URL(answer.headers.get('location') ?? '').searchParams.get('code') ?? '';
};

/**
 * Fields in form override the defaults, and the policy goes into the path, so a case can vary a
 * single part of an otherwise valid request.
 */
const askToken = async (form: Form, policy = SIGN_IN) => {
  const body = new URLSearchParams({
    client_id: CLIENT,
    scope: scopeOf(CLIENT),
    redirect_uri: RETURN,
    ...form,
  });
  const answer = await app.request(`/w/a/id/tenant/${policy}/oauth2/v2.0/token`, { method: 'POST', body });
  return (await answer.json()) as Form;
};

/**
 * The changes are spread last, so they can replace the verifier, as the cases with another
 * verifier or none do.
 */
const redeem = (code: string, changes: Form = {}) =>
  askToken({ grant_type: 'authorization_code', code, code_verifier: VERIFIER, ...changes });
const refresh = (refresh_token: string, changes: Form = {}, policy = SIGN_IN) =>
  askToken({ grant_type: 'refresh_token', refresh_token, ...changes }, policy);
const withPassword = (username: string, password: string, policy = PASSWORD_GRANT) =>
  askToken({ grant_type: 'password', username, password }, policy);
const signIn = async (patient: Patient = ben) => redeem(await codeFor(patient));

/**
 * Returns only the second answer, so a failure of the first use would not be noticed here.
 */
const twice = async (use: () => Promise<Form>) => {
  await use();
  return use();
};

/**
 * Each row has a name, a request and the expected error; without an error the row expects tokens.
 * The requests are functions, so codes and tokens are created when the test runs, not when the
 * table is built.
 */
const tokenRequests: [string, () => Promise<Form>, string?][] = [
  ['the right verifier', async () => redeem(await codeFor())],
  ['another verifier', async () => redeem(await codeFor(), { code_verifier: 'guessed' }), 'invalid_grant'],
  ['no verifier', async () => redeem(await codeFor(), { code_verifier: '' }), 'invalid_grant'],
  ['a code of another client', async () => redeem(await codeFor(), other), 'invalid_grant'],
  ['a code used twice', async () => codeFor().then(code => twice(() => redeem(code))), 'invalid_grant'],
  ['a refresh', async () => refresh((await signIn()).refresh_token)],
  [
    'a refresh of another client',
    async () => refresh((await signIn()).refresh_token, other),
    'invalid_grant',
  ],
  [
    'a refresh with the scope of another client',
    async () => refresh((await signIn()).refresh_token, { scope: scopeOf('other') }),
    'invalid_scope',
  ],
  [
    'a refresh at another policy',
    async () => refresh((await signIn()).refresh_token, {}, 'B2C_1A_signup_rebrand'),
    'invalid_grant',
  ],
  ['an access token as refresh token', async () => refresh((await signIn()).access_token), 'invalid_grant'],
  [
    'a refresh token used twice',
    () => signIn().then(({ refresh_token }) => twice(() => refresh(refresh_token))),
    'invalid_grant',
  ],
  ['a password', () => withPassword(ben.email, ben.password)],
  ['a wrong password', () => withPassword(ben.email, 'wrong'), 'access_denied'],
  [
    'a password at a policy with pages',
    () => withPassword(ben.email, ben.password, SIGN_IN),
    'access_denied',
  ],
];

for (const [name, request, error] of tokenRequests) {
  test(`token request with ${name}: ${error ?? 'tokens'}`, async () => {
    const answer = await request();
    assert.equal(answer.error, error);
    // Tokens and an error exclude each other: a refused request must not return the pair, and a
    // successful one must return both.
    assert.equal(Boolean(answer.access_token && answer.refresh_token), !error);
    assert.equal(Boolean(answer.error_description), Boolean(error));
  });
}

// An accepted address shows the first page with 200. A refused one gets a 400 page instead of a
// redirect, as the address itself is what can't be used.
for (const [redirect_uri, status] of [
  [RETURN, 200],
  ['com.vozuridedidav.mobile://oauthredirect/', 200],
  ['https://elsewhere.example/', 400],
  ['javascript:alert(1)', 400],
] as const) {
  test(`the provider's page for ${redirect_uri}: ${status}`, async () => {
    assert.equal((await walk(SIGN_IN, [], { redirect_uri })).status, status);
  });
}

const password = 'Another-Day-2026';
/**
 * Spread into the third row of changes with a new email, because the second row has replaced the
 * old one by then.
 */
const signedIn = { email: walter.email, password: walter.password };
const code = { code: '123456' };

/** The expected state after a policy's pages: who can sign in, and with which phone number. */
const changes: [string, Form[], Partial<Patient>][] = [
  [
    'B2C_1A_PasswordReset_rebrand',
    [{ email: maximiliana.email }, code, { password, confirmation: password }],
    { email: maximiliana.email, password },
  ],
  [
    'B2C_1A_update_sigin_email_rebrand',
    [signedIn, { email: 'w@new.example' }, code],
    { email: 'w@new.example' },
  ],
  [
    'B2C_1A_update_linked_phone_number_rebrand',
    [{ ...signedIn, email: 'w@new.example' }, { phone: '+1 (602) 555-0199' }, code],
    { email: 'w@new.example', phone: '6025550199' },
  ],
  [
    'B2C_1A_signup_rebrand',
    [{ email: 'ada@new.example', phone: '602 555 0111', password, confirmation: password }],
    { email: 'ada@new.example', password, phone: '6025550111' },
  ],
];

// Taking email and phone out leaves the password, if the row names one, in expected.
for (const [policy, pages, { email = '', phone, ...expected }] of changes) {
  test(`the pages of ${policy} change the account`, async () => {
    // A 302 shows that the last page was accepted; a rejected answer would show its page again.
    assert.equal((await walk(policy, pages)).status, 302);
    // Signing in proves the change. Rows without a password concern walter, whose password stays
    // the same while his email changes.
    const { access_token } = await withPassword(email, expected.password ?? walter.password);
    if (phone) assert.equal(decodeJwt(access_token).linkedPhoneNumber, phone);
    assert.ok(access_token);
  });
}

// Needs the rows above to have run: maximiliana's old password and walter's old email fail only
// because those rows replaced them.
test('a wrong code changes nothing, and old details no longer work', async () => {
  await walk('B2C_1A_update_sigin_email_rebrand', [
    { email: ben.email, password: ben.password },
    { email: 'thief@new.example' },
    { code: '000000' },
  ]);
  assert.equal((await withPassword('thief@new.example', ben.password)).error, 'access_denied');
  assert.equal((await withPassword(maximiliana.email, maximiliana.password)).error, 'access_denied');
  assert.equal((await withPassword(walter.email, walter.password)).error, 'access_denied');
});

/**
 * Takes the operation name from the query text, so "query UserAccount {" sends UserAccount. The
 * answer is returned as JSON text for the patterns to search.
 */
const ask = async (endpoint: string, operation: string, headers: Form, world = 'a') => {
  const answer = await app.request(`/w/${world}/${endpoint}/graphql`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...headers },
    body: JSON.stringify({ operationName: operation.match(/^\w+ (\w+)/)?.[1], query: operation }),
  });
  return JSON.stringify(await answer.json());
};

const ACCOUNT = 'query UserAccount { viewer { user { account { email } } } }';
const FLAGS = 'query GetFeatureFlags { featureFlags { signUpV2 } }';
const DEMOGRAPHICS = 'query GET_PATIENT_DEMOGRAPHICS { patient { demographics { email } } }';
/**
 * Bears the one name that the service layer admits without a patient but asks for demographics, so
 * the refusal has to come from behind that first check.
 */
const DISGUISED = 'query CreatePatient { patient { demographics { email } } }';
const key = { 'x-app-key': 'key' };
/**
 * Performs a complete sign-in on each call, so the token reflects the settings of world "a" at
 * that moment.
 */
const bearer = async (patient?: Patient) => ({
  authorization: `Bearer ${(await signIn(patient)).access_token}`,
});

/**
 * Headers are functions because a sign-in has to wait for its test. The unknown patient's row uses
 * the email that the account changes gave to walter.
 */
const readings: [string, string, () => Form | Promise<Form>, string, RegExp][] = [
  ['a guest', 'host', () => ({}), FLAGS, /"signUpV2":"true"/],
  ['a guest', 'host', () => ({}), ACCOUNT, /Authentication required/],
  ['a patient', 'host', () => bearer(), ACCOUNT, /ben@/],
  [
    'a forged token',
    'host',
    () => ({ authorization: 'Bearer a.b.c' }),
    FLAGS,
    /\{"name":"TokenExpiredError"/,
  ],
  ['a patient', 'service-layer', async () => ({ ...key, ...(await bearer()) }), DEMOGRAPHICS, /ben@/],
  ['a patient without the key', 'service-layer', () => bearer(), DEMOGRAPHICS, /key is missing/],
  ['a guest', 'service-layer', () => key, DEMOGRAPHICS, /Unauthorized/],
  ['a guest under the name of the sign-up', 'service-layer', () => key, DISGUISED, /Unauthorized/],
  [
    'an unknown patient',
    'service-layer',
    async () => ({ ...key, ...(await bearer({ ...walter, email: 'w@new.example' })) }),
    DEMOGRAPHICS,
    /404/,
  ],
];

for (const [who, endpoint, headers, operation, expected] of readings) {
  test(`${endpoint}: ${who} gets ${expected}`, async () => {
    assert.match(await ask(endpoint, operation, await headers()), expected);
  });
}

test('a token stops working when it expires, when it is revoked, and in another world', async () => {
  // The control takes its arguments as a JSON array, in the order of the action's parameters after
  // world.
  const steer = (action: string, ...args: unknown[]) =>
    app.request(`/w/a/control/identity/${action}`, { method: 'POST', body: JSON.stringify(args) });
  const headers = await bearer();
  // The token is still valid in world "a", so this refusal is due to the world alone.
  assert.match(await ask('host', ACCOUNT, headers, 'b'), /TokenExpiredError/);
  await steer('withdrawAccessTokens');
  assert.match(await ask('host', ACCOUNT, headers), /TokenExpiredError/);
  // Revoking sets a moment in time rather than a lasting block, so a token issued later works
  // again.
  assert.match(await ask('host', ACCOUNT, await bearer()), /ben@/);
  // A negative lifetime makes new tokens expired from the start. It stays set in world "a", so a
  // test added after this one must first restore the lifetime.
  await steer('setTokenLifetime', -1);
  assert.match(await ask('host', ACCOUNT, await bearer()), /TokenExpiredError/);
});
