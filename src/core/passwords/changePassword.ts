import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { credentialStore } from '@wren/device';
import { sendOnce } from '@wren/mobile-ui/src/useWrite/sendOnce';
import { clientOptions } from '#/core/graphql/clientOptions';
import { patientLink } from '#/core/graphql/links/patientLink';
import { throwIfRefused } from '#/core/graphql/refusals';
import { jsonTransport } from '#/core/graphql/transport';
import { getTokenFromPassword } from '#/core/session/tokenRequests';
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

/** Rejects unless the server has accepted the password. */
export const changePassword = async (password: string, { resetToken, email }: Account) => {
  const ownEmail = resetToken ? undefined : email;
  await sendOnce(resetToken ?? 'new password', {
    send: async () => {
      const { data } = await passwordResetClient(resetToken).mutate({
        mutation: UPDATE_USER_PASSWORD,
        variables: { data: await encryptedPasswordInput(password) },
      });
      throwIfRefused(data?.updateUserPassword);
      return true;
    },
    find: ownEmail ? () => getTokenFromPassword(ownEmail, password).then(() => true) : undefined,
  });
  if (ownEmail) await replaceStoredPassword(ownEmail, password).catch(() => {});
};
