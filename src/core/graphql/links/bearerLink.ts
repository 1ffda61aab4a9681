import { SetContextLink } from '@apollo/client/link/context';
import { koloAuth } from '#/core/session/tokenStore';

/** A guest's request carries no token. */
export const bearerLink = new SetContextLink(async ({ headers }) => {
  const record = await koloAuth.getCurrent();
  return { headers: { ...headers, ...(record && { authorization: `Bearer ${record.accessToken}` }) } };
});
