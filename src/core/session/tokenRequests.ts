/*
 * Gets tokens from the tenant in exchange for an authorization code, a refresh token or a
 * password. All three go through `post`, which tells a refusal from other failures. Codes and
 * passwords also pass through `requestToken`, which limits the wait and applies `withinSession`. A
 * refresh calls `post` directly, so its answer can still arrive after the shorter limit.
 */
import { request, withinTime } from '@wren/device';
import { abortAfter } from '#/core/abortAfter';
import { getFeatureFlag } from '#/core/flags/storedFlags';
import {
  B2C_REDIRECT_URL,
  B2C_SIGN_IN_STANDARD_ROPC_POLICY,
  endpointUrl,
  registrationFor,
  registrationOfClient,
} from './tenant';
import { type AuthTokenRecord, AuthUtil } from './tokenStore';
import { withinSession } from './withinSession';

export interface TokenResponse {
  access_token: string;
  refresh_token: string;
}

/** The tenant refused the request; `cause` is its error code. Any other failure says nothing about the session. */
export class TokenRefusedError extends Error {
  name = 'TokenRefusedError';
}

const LONGEST_WAIT = 15_000;
const LONGEST_REQUEST = 60_000;
const TOO_MANY_REQUESTS = 429;

/**
 * Limits how long the caller waits, not the request itself, which has its own longer limit in
 * `post`.
 */
export const inTime = <Result>(result: Promise<Result>) => withinTime(LONGEST_WAIT, result);

const post = async (policy: string, parameters: Record<string, string>): Promise<TokenResponse> => {
  // The body is read inside the callback, so a response that stalls halfway falls under the time
  // limit too.
  const { status, result } = await abortAfter(LONGEST_REQUEST, async signal => {
    // `URLSearchParams` writes a space as "+" and a real plus as "%2B", so the replacement affects
    // only spaces: "openid offline_access" is sent as "openid%20offline_access".
    const response = await request(endpointUrl(policy, 'token'), {
      method: 'POST',
      headers: {
        accept: 'application/json',
        'content-type': 'application/x-www-form-urlencoded;charset=UTF-8',
      },
      body: new URLSearchParams(parameters).toString().replaceAll('+', '%20'),
      signal,
    });
    return { status: response.status, result: await response.json() };
  });
  const refusal = result.error_description ?? result.error;
  // A 400 with the error `invalid_grant` becomes a `TokenRefusedError` with that cause. The same
  // body with status 429 or 503 becomes a plain `Error`, so a busy tenant isn't mistaken for one
  // that rejects the session.
  const isTemporary = status === TOO_MANY_REQUESTS || status >= 500;
  if (refusal && !isTemporary) throw new TokenRefusedError(refusal, { cause: result.error });
  if (!result.access_token) throw new Error(refusal ?? `The tenant gave no token (${status})`);
  return result;
};

const requestToken = (policy: string, parameters: Record<string, string>) =>
  withinSession(inTime(post(policy, parameters)));

/**
 * The policy, verifier and flag must be those of the authorize request that returned the code.
 */
export const getTokenFromCode = (code: string, policy: string, codeVerifier: string, signUpV2: boolean) => {
  const { client_id, scope } = registrationFor(signUpV2);
  return requestToken(policy, {
    grant_type: 'authorization_code',
    client_id,
    redirect_uri: B2C_REDIRECT_URL,
    scope,
    code_verifier: codeVerifier,
    code,
  });
};

/**
 * A refresh token works only for the client it was issued to, and only once, so even a late response must be
 * used.
 */
export const getTokenFromRefreshToken = async ({ accessToken, refreshToken }: AuthTokenRecord) => {
  const { trustFrameworkPolicy, clientId } = AuthUtil.parse(accessToken);
  // The client named in the token takes precedence, since the flag may have changed after sign-in.
  // The flag is read only if the token names neither registration.
  const { client_id, scope } =
    registrationOfClient(clientId) ?? registrationFor(await getFeatureFlag('signUpV2'));
  return post(trustFrameworkPolicy, {
    grant_type: 'refresh_token',
    client_id,
    redirect_uri: B2C_REDIRECT_URL,
    scope,
    refresh_token: refreshToken,
  });
};

/** Signs in without the tenant's page. Only the first registration may do so. */
export const getTokenFromPassword = (username: string, password: string) => {
  const { client_id, scope } = registrationFor(false);
  return requestToken(B2C_SIGN_IN_STANDARD_ROPC_POLICY, {
    grant_type: 'password',
    client_id,
    username,
    password,
    scope,
  });
};
