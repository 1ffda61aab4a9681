/*
 * Copies the server's flags into the Redux store, for the screens, and into persistent storage,
 * for the next sign-in. A change of `isAuthenticated` closes the running subscription and opens a
 * new one, which asks the server again.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { selectors as authSelectors } from '#/core/store/auth';
import { actions } from '#/core/store/featureFlag';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { GET_FEATURE_FLAGS } from './featureFlags.host';
import { setFeatureFlags } from './storedFlags';

/** Refetches the server's flags on sign-in and sign-out, since they can differ by user. */
export const useFeatureFlags = () => {
  const client = useApolloClient();
  const dispatch = useThunkDispatch();
  const isAuthenticated = useSelector(authSelectors.isAuthenticatedSelector);

  // biome-ignore lint/correctness/useExhaustiveDependencies: refetches on sign-in and sign-out
  useEffect(() => {
    const subscription = client
      .watchQuery({ query: GET_FEATURE_FLAGS, fetchPolicy: 'cache-and-network' })
      .subscribe(({ data, dataState }) => {
        // Incomplete answers and null flags are dropped, so the earlier ones stay in place.
        if (dataState !== 'complete' || !data.featureFlags) return;
        dispatch(actions.setFeatureFlags(data.featureFlags));
        setFeatureFlags(data.featureFlags);
      });
    // Keeps the old subscription from writing its answer after the user has changed.
    return () => subscription.unsubscribe();
  }, [client, dispatch, isAuthenticated]);
};
