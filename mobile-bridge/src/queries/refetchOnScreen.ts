import type { ApolloClient } from '@apollo/client';

/** Asks again for what open screens show of these operations. Their results tell of a failure. */
export const refetchOnScreen = (client: ApolloClient | undefined, operationNames: string[]) => {
  for (const query of client?.getObservableQueries() ?? []) {
    if (operationNames.includes(query.queryName ?? '')) query.refetch().catch(() => undefined);
  }
};
