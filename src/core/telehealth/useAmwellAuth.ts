import { AmwellModule, crashLog, keepSigningIn, setUpTelehealth, untilUserLeaves } from '@wren/device';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { onAccountLeft } from '#/core/accountCleanup';
import hostClient from '#/core/graphql/hostClient';
import { settings } from '#/core/settings';
import { store } from '#/core/store';
import { selectors as authSelectors } from '#/core/store/auth';
import { actions, selectors } from '#/core/store/telehealth';
import { CREATE_AMWELL_AUTH_TOKEN } from './amwellToken.host';

const SIGN_IN_ATTEMPTS = 3;
const RENEWAL_ATTEMPTS = 7;

setUpTelehealth(settings.telehealthSimulator);
onAccountLeft(AmwellModule.logOut);

const requestToken = async () => {
  const { data } = await hostClient.mutate({
    mutation: CREATE_AMWELL_AUTH_TOKEN,
    variables: { useMyAccount: true },
    fetchPolicy: 'no-cache',
  });
  const token = data?.createAmWellAuthToken?.token;
  if (!token) throw new Error('The response holds no token');
  return token;
};

/** Keeps the patient signed in to the telehealth vendor. Each caller of the hook makes its own attempts. */
export const useAmwellAuth = () => {
  const userId = useSelector(authSelectors.userIdSelector);
  const isExpired = useSelector(selectors.isAuthExpiredSelector);
  const [authenticatedUserId, setAuthenticatedUserId] = useState<string>();
  const [authenticationFailed, setAuthenticationFailed] = useState(false);

  const attempt = useEffectEvent(async (forUserId: string) => {
    try {
      await AmwellModule.loginWithToken(await untilUserLeaves(requestToken()));
      setAuthenticatedUserId(forUserId);
      setAuthenticationFailed(false);
      store.dispatch(actions.setAuthExpired(false));
      store.dispatch(actions.setAmwellAuthenticated(true));
      return true;
    } catch (error) {
      crashLog.log(`useAmwellAuth_attemptAmwellAuthentication() - Failed ${error}`);
      setAuthenticationFailed(true);
      return false;
    }
  });

  useEffect(() => {
    if (!userId) return;
    const stop = keepSigningIn(SIGN_IN_ATTEMPTS, () => attempt(userId));
    return () => {
      stop();
      setAuthenticatedUserId(undefined);
    };
  }, [userId]);

  useEffect(() => {
    if (!userId || !isExpired) return;
    return keepSigningIn(RENEWAL_ATTEMPTS, retryCount => {
      crashLog.log(`useAmwellAuth_useEffect() - isAmwellAuthExpired=true retryCount=${retryCount}`);
      return attempt(userId);
    });
  }, [userId, isExpired]);

  return { isAuthenticated: authenticatedUserId === userId, authenticationFailed };
};
