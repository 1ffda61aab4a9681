import { crashLog } from '@wren/device';
import { replaceTokens } from '#/core/session/replaceTokens';
import type { AuthTokenRecord } from '#/core/session/tokenStore';

interface Waiting {
  goOn: () => void;
  fail: (error: unknown) => void;
}

/** Queues a link's operations while one of them refreshes the tokens. */
export class RefreshQueue {
  isRefreshingToken = false;
  pendingRequests: Waiting[] = [];

  constructor(private readonly name: string) {}

  resolvePendingRequests() {
    const waiting = this.pendingRequests;
    this.pendingRequests = [];
    for (const { goOn } of waiting) goOn();
    crashLog.log(`${this.name}: Resolving Pending Requests`);
  }

  private failPendingRequests(error: unknown) {
    const waiting = this.pendingRequests;
    this.pendingRequests = [];
    for (const { fail } of waiting) fail(error);
  }

  /** Resolves when the operation may be sent with the new token. */
  async refresh(old: Pick<AuthTokenRecord, 'accessToken' | 'userId'>, operationName: string) {
    crashLog.log(`${this.name}: Refreshing the access token - operation: ${operationName}`);
    if (this.isRefreshingToken) {
      await new Promise<void>((goOn, fail) => this.pendingRequests.push({ goOn, fail }));
      // Another patient may have signed in while this one waited.
      return replaceTokens(old);
    }
    this.isRefreshingToken = true;
    try {
      await replaceTokens(old);
      this.resolvePendingRequests();
    } catch (error) {
      crashLog.log(
        `${this.name}: Error when refreshing token ${error instanceof Error ? error.message : error}`,
      );
      this.failPendingRequests(error);
      throw error;
    } finally {
      this.isRefreshingToken = false;
    }
  }
}
