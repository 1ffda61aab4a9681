/*
 * Holds an operation back until the stored token is valid, then forwards it; a guest's passes
 * straight on. Operations that come during a refresh wait in the shared queue.
 */
import { ApolloLink } from '@apollo/client';
import { from, mergeMap } from 'rxjs';
import { AuthUtil, koloAuth } from '#/core/session/tokenStore';
import { patientLink } from './patientLink';
import { RefreshQueue } from './RefreshQueue';

/** Refreshes a token that is about to expire before sending the operation. All clients share one instance. */
class TokenRefreshLink extends ApolloLink {
  private readonly queue = new RefreshQueue('TokenRefreshLink');

  async refreshAuthToken(operationName: string) {
    const record = await koloAuth.getCurrent();
    if (record && !AuthUtil.checkIsTokenValid(record)) await this.queue.refresh(record, operationName);
  }

  request(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
    // `patientLink` wraps the refresh too, so a sign-out also cancels an operation that is still
    // waiting for its token.
    return patientLink.request(operation, () =>
      from(this.refreshAuthToken(operation.operationName ?? '')).pipe(mergeMap(() => forward(operation))),
    );
  }
}

export default new TokenRefreshLink();
