import type { ApolloClient, DocumentNode, OperationVariables } from '@apollo/client';
import { useEffect, useEffectEvent, useReducer } from 'react';
import { AppState } from 'react-native';

interface Shown {
  client: ApolloClient;
  data?: unknown;
  variables?: Partial<OperationVariables>;
}

/**
 * Asks again for the centres shown when the app returns to the foreground: a wait of this morning isn't live, and a
 * centre may have closed. If that fails, they stay.
 */
export const useStayLive = (query: DocumentNode, { client, data, variables }: Shown) => {
  const [, redraw] = useReducer((times: number) => times + 1, 0);
  const update = useEffectEvent(() => {
    redraw();
    // Not `refetch`, whose failure would take the centres off the screen.
    if (data) client.query({ query, variables, fetchPolicy: 'network-only' }).catch(() => {});
  });

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => state === 'active' && update());
    return () => subscription.remove();
  }, []);
};
