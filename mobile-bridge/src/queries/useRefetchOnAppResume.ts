import { useEffect, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { configurationOf, useApolloClient } from '../client';
import { removeExpiredMarks } from '../client/expiryMarks';
import type { IAppContext } from '../contract';
import { refetchOnScreen } from './refetchOnScreen';

/** The queries that may have changed while the app was in the background. */
const REFRESHED = [
  'GET_LAB_RESULTS_LIST',
  'GET_IMAGING_RESULT_LIST',
  'MESSAGES',
  'MESSAGE_THREAD_BY_ID',
  'PATIENT_ATTRIBUTION_DATA',
];

/** On each return to the foreground, refetches active queries or clears expired marks. */
export const useRefetchOnAppResume = (
  bridgeParams: IAppContext | undefined,
  shouldRefetchQueries: boolean,
) => {
  const { client } = useApolloClient(bridgeParams && configurationOf(bridgeParams));
  const hasToken = Boolean(bridgeParams?.authObject.authToken);
  const lastState = useRef<AppStateStatus>(AppState.currentState);

  useEffect(() => {
    if (!hasToken) return;
    const subscription = AppState.addEventListener('change', state => {
      const hasResumed = state === 'active' && /inactive|background/.test(lastState.current);
      lastState.current = state;
      if (!hasResumed) return;
      if (!shouldRefetchQueries) {
        removeExpiredMarks();
        return;
      }
      refetchOnScreen(client, REFRESHED);
    });
    return () => subscription.remove();
  }, [hasToken, shouldRefetchQueries, client]);
};
