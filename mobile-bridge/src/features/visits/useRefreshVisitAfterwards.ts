import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { markOperationAsExpired } from '../../client';
import { refetchOnScreen } from '../../queries';

const DETAIL = 'GET_VISIT_DETAIL';

/**
 * A page of the practice may change the visit: forms that are filled in aren't offered again. So what is held of it
 * stops counting as fresh, and the screens beneath ask anew when the page closes.
 */
export const useRefreshVisitAfterwards = () => {
  const client = useApolloClient();

  useEffect(() => {
    markOperationAsExpired(DETAIL).catch(() => undefined);
    return () => refetchOnScreen(client, [DETAIL]);
  }, [client]);
};
