import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { markOperationAsExpired } from '../../client';
import { refetchOnScreen } from '../../queries';

const DETAIL = 'GET_VISIT_DETAIL';

/**
 * The practice's web page may change the visit (completed forms aren't offered again), so this expires its
 * cached data and the screens beneath refetch when the page closes.
 */
export const useRefreshVisitAfterwards = () => {
  const client = useApolloClient();

  useEffect(() => {
    void markOperationAsExpired(DETAIL);
    return () => refetchOnScreen(client, [DETAIL]);
  }, [client]);
};
