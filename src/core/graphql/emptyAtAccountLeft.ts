import type { ApolloClient } from '@apollo/client';
import { onAccountLeft } from '../accountCleanup';

/** Mounted queries ask anew, so that none goes on showing the last patient; nobody waits for their answers. */
export const emptyAtAccountLeft = (client: ApolloClient) => {
  onAccountLeft(
    () =>
      new Promise<void>(resolve => {
        const stopListening = client.onResetStore(async () => {
          stopListening();
          resolve();
        });
        client.resetStore().catch(resolve);
      }),
  );
  return client;
};
