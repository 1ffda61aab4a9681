import { ApolloLink } from '@apollo/client';
import { from, mergeMap } from 'rxjs';
import { AuthUtil, koloAuth } from '../../session/tokenStore';
import { RefreshQueue } from './RefreshQueue';

/** Renews a token that is about to expire before the operation goes out; all clients share the one instance. */
class TokenRefreshLink extends ApolloLink {
  private readonly queue = new RefreshQueue('TokenRefreshLink');

  async refreshAuthToken(operationName: string) {
    const record = await koloAuth.getCurrent();
    if (record && !AuthUtil.checkIsTokenValid(record)) await this.queue.refresh(record, operationName);
  }

  request(operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) {
    return from(this.refreshAuthToken(operation.operationName ?? '')).pipe(
      mergeMap(() => forward(operation)),
    );
  }
}

export default new TokenRefreshLink();
