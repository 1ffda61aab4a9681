import { ApolloLink } from '@apollo/client';
import { from, mergeMap, Observable, raceWith } from 'rxjs';
import { onAccountLeft } from '#/core/accountCleanup';
import { AuthUtil, koloAuth } from '#/core/session/tokenStore';
import { RefreshQueue } from './RefreshQueue';

/** Ends operations whose patient has signed out, so that a late response can't reach the next one. */
const accountLeft = new Observable<never>(observer =>
  onAccountLeft(() => observer.error(new Error('The patient has signed out'))),
);

/** Refreshes a token that is about to expire before sending the operation. All clients share one instance. */
class TokenRefreshLink extends ApolloLink {
  private readonly queue = new RefreshQueue('TokenRefreshLink');

  async refreshAuthToken(operationName: string) {
    const record = await koloAuth.getCurrent();
    if (record && !AuthUtil.checkIsTokenValid(record)) await this.queue.refresh(record, operationName);
  }

  request(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
    return from(this.refreshAuthToken(operation.operationName ?? '')).pipe(
      mergeMap(() => forward(operation).pipe(raceWith(accountLeft))),
    );
  }
}

export default new TokenRefreshLink();
