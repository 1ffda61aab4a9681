import { type AuthTokenRecord, koloAuth } from './tokenStore';

/** Asks the tenant for new tokens, unless others than these are stored by now. */
type RequestTokens = (accessToken: string) => Promise<unknown>;

let requestTokens: RequestTokens = async () => {
  throw new Error('The session has not started');
};

/** The store hands over how it renews the tokens: it holds the host client, whose links come here. */
export const renewThrough = (request: RequestTokens) => {
  requestTokens = request;
};

/** Resolves once the same patient has other tokens than these; fails where there will be none. */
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
  throw failure ?? new Error('The patient who asked has signed out');
};
