import type { OperationVariables } from '@apollo/client';
import type { useQuery } from '@apollo/client/react';
import { useMemo, useSyncExternalStore } from 'react';

/**
 * What the cache has for a query, or null if a part is missing. Apollo doesn't report it after a failure, nor a change,
 * such as a message that was just sent, while it waits for the query's response.
 */
export const useCachedData = <Data, Variables extends OperationVariables>({
  client,
  observable: { query },
  variables,
}: Pick<useQuery.Result<Data, Variables>, 'client' | 'observable' | 'variables'>) => {
  const store = useMemo(() => {
    let data = client.readQuery<Data, Variables>({ query, variables }, true);
    return {
      read: () => data,
      subscribe: (notify: () => void) =>
        client.cache.watch<Data, Variables>({
          query,
          variables,
          optimistic: true,
          immediate: true,
          callback(diff) {
            data = diff.complete ? (diff.result as Data) : null;
            notify();
          },
        }),
    };
  }, [client, query, variables]);
  return useSyncExternalStore(store.subscribe, store.read);
};
