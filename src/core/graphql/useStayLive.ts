import type { ApolloClient, DocumentNode, OperationVariables } from '@apollo/client';
import { useOnReturn } from '@wren/mobile-ui/src/useOnReturn';
import { useReducer, useState } from 'react';

interface Shown<Data> {
  client: ApolloClient;
  data?: Data;
  variables?: Partial<OperationVariables>;
}

/**
 * Loads a result again when the app returns to the foreground, if `isOutdated`: by then a wait is no longer live, and
 * a centre may have closed. If that fails, the screen keeps what it shows, and this returns true.
 */
export const useStayLive = <Data>(
  query: DocumentNode,
  { client, data, variables }: Shown<Data>,
  isOutdated: (data: Data) => boolean = () => true,
) => {
  const [hasFailed, setFailed] = useState(false);
  // Opening hours need only the new time.
  const [, redraw] = useReducer((times: number) => times + 1, 0);

  useOnReturn(() => {
    redraw();
    // Not `refetch`: while it loads or after it failed, the result has no data.
    if (data && isOutdated(data))
      client.query({ query, variables, fetchPolicy: 'network-only' }).then(
        () => setFailed(false),
        () => setFailed(true),
      );
  });
  return hasFailed;
};
