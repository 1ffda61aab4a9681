import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { credentialStore } from '@wren/device';
import { clientOptions } from '#/core/graphql/clientOptions';
import { patientLink } from '#/core/graphql/links/patientLink';
import { throwIfRefused } from '#/core/graphql/refusals';
import { jsonTransport } from '#/core/graphql/transport';
import { koloAuth } from '#/core/session/tokenStore';
import { settings } from '#/core/settings';
import { encryptedPasswordInput } from './encryptPassword';
import { UPDATE_USER_PASSWORD } from './passwordReset.host';

/** A client for one request. A link's token wins over the stored one, which may be another account's. */
const passwordResetClient = (resetToken?: string) => {
  const bearerLink = new SetContextLink(async () => {
    const token = resetToken ?? (await koloAuth.getCurrent())?.accessToken ?? '';
    return { headers: { authorization: `Bearer ${token}` } };
  });
  return new ApolloClient({
    ...clientOptions,
    cache: new InMemoryCache(),
    link: ApolloLink.from([patientLink, bearerLink, jsonTransport(settings.hostEndpoint)]),
  });
};

/**
 * Only replaces this account's existing credentials: storing new ones would turn biometric unlock on unasked.
 */
const replaceStoredPassword = async (email: string, password: string) => {
  const stored = await credentialStore.get();
  if (stored?.username.toLowerCase() === email.toLowerCase())
    await credentialStore.set({ ...stored, password });
};

interface Account {
  /** From a reset link; it doesn't identify the account. */
  resetToken?: string;
  /** The signed-in patient's e-mail address. */
  email?: string;
}

/** Rejects if, and only if, the server didn't accept the password. */
export const changePassword = async (password: string, { resetToken, email }: Account) => {
  const { data } = await passwordResetClient(resetToken).mutate({
    mutation: UPDATE_USER_PASSWORD,
    variables: { data: await encryptedPasswordInput(password) },
  });
  throwIfRefused(data?.updateUserPassword);
  if (email && !resetToken) await replaceStoredPassword(email, password).catch(() => {});
};
