import type { ApolloClient } from '@apollo/client';

/** Refetches the active queries with these names. Failures show in their results. */
export const refetchOnScreen = (client: ApolloClient | undefined, operationNames: string[]) => {
  for (const query of client?.getObservableQueries() ?? []) {
    if (operationNames.includes(query.queryName ?? '')) query.refetch().catch(() => undefined);
  }
};
