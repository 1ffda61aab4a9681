/*
 * Catches the endpoint's report of an expired token, has the queue replace that token and sends
 * the operation again through the links below.
 */
import { CombinedGraphQLErrors } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import { from, mergeMap } from 'rxjs';
import { AuthUtil } from '#/core/session/tokenStore';
import { RefreshQueue } from './RefreshQueue';

const queue = new RefreshQueue('OnErrorLink');

const isExpired = (error: unknown) =>
  CombinedGraphQLErrors.is(error) &&
  error.errors.some(one => 'name' in one && one.name === 'TokenExpiredError');

/** Retries an operation once with a new token when the endpoint reports an expired one. */
export default new ErrorLink(({ error, operation, forward }) => {
  // This is the token that was sent, not the current one, which may have been replaced since.
  // Without it there is nothing to refresh.
  const sent: string | undefined = operation.getContext().headers?.authorization;
  if (!sent || !isExpired(error)) return undefined;
  const accessToken = sent.replace('Bearer ', '');
  const { userId } = AuthUtil.parse(accessToken);
  return from(queue.refresh({ accessToken, userId }, operation.operationName ?? '')).pipe(
    mergeMap(() => forward(operation)),
  );
});
