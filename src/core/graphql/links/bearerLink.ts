import { SetContextLink } from '@apollo/client/link/context';
import { koloAuth } from '#/core/session/tokenStore';

/**
 * A guest's request carries no token. One with a `sender` in its context carries that patient's: their
 * current token while they are signed in, and the one in `sender` afterwards.
 */
export const bearerLink = new SetContextLink(async ({ headers, sender }) => {
  const current = await koloAuth.getCurrent();
  const record = sender && sender.userId !== current?.userId ? sender : current;
  return { headers: { ...headers, ...(record && { authorization: `Bearer ${record.accessToken}` }) } };
});
