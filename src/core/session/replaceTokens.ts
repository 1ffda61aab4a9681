import { type AuthTokenRecord, koloAuth } from './tokenStore';

/** Requests new tokens from the tenant, unless they have been replaced meanwhile. */
type RequestTokens = (accessToken: string) => Promise<unknown>;

let requestTokens: RequestTokens = async () => {
  throw new Error('The session has not started');
};

/** The store injects the renewal; importing it here would be a cycle through the host client. */
export const renewThrough = (request: RequestTokens) => {
  requestTokens = request;
};

/** Resolves once this patient's tokens have been replaced; rejects if they won't be. */
export const replaceTokens = async ({
  accessToken,
  userId,
}: Pick<AuthTokenRecord, 'accessToken' | 'userId'>) => {
  const failure = await requestTokens(accessToken).then(
    () => undefined,
    error => error,
  );
  const stored = await koloAuth.getCurrent();
  if (stored?.userId === userId && stored.accessToken !== accessToken) return;
  throw failure ?? new Error('The patient signed out during the token refresh');
};
