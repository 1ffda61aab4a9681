import type { ApolloClient } from '@apollo/client';
import { onAccountLeft } from '#/core/accountCleanup';

/** Mounted queries refetch, so that none goes on showing the last patient; the refetches are not awaited. */
export const emptyAtAccountLeft = (client: ApolloClient) => {
  onAccountLeft(
    () =>
      new Promise<void>(resolve => {
        const stopListening = client.onResetStore(async () => {
          stopListening();
          resolve();
        });
        // Otherwise the mounted queries would show that their requests were cancelled.
        for (const query of client.getObservableQueries('all')) query.reset();
        client.resetStore().catch(resolve);
      }),
  );
  return client;
};
