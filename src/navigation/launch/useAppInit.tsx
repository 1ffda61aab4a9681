import { useNavigationState } from '@react-navigation/native';
import { appInfo } from '@wren/device';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Spinner } from '#/components/base';
import { AnalyticEventName, AnalyticSegmentSource, APP_BRAND } from '#/core/analytics/productEvents';
import { useAnalytics } from '#/core/analytics/useAnalytics';
import { useDeepLinkAnalytics } from '#/core/analytics/useDeepLinkAnalytics';
import { useSetUserAttributes } from '#/core/analytics/useSetUserAttributes';
import { useBiometricUnlock } from '#/core/lock';
import NotificationHandler from '#/core/push/NotificationHandler';
import { container, jump } from '#/core/routing';
import { selectors } from '#/core/store/auth';
import { useAmwellEvent, useAppReview, useAppUpdate, useAthenaEvent, useDialog, useToasts } from '#/hooks';
import { checkAccount, type Verdict } from './checkAccount';
import { type Facts, stageOf } from './stages';
import { useDynamicLinks } from './useDynamicLinks';
import { useRejoinOffer } from './useRejoinOffer';
import { useRelock } from './useRelock';

const RETRY_PAUSE = 10_000;

/** True while a sign-in or sign-out runs, except for the initial load at launch. */
const useIsBusy = () => {
  const isLoading = useSelector(selectors.isLoadingSelector);
  const [hasStarted, setHasStarted] = useState(false);
  if (!isLoading && !hasStarted) setHasStarted(true);
  return isLoading && hasStarted;
};

const accountAfter = (verdict?: Verdict): Facts['account'] => {
  if (!verdict) return 'unchecked';
  return verdict === 'unreachable' ? 'unreachable' : 'checked';
};

const useSpinner = (isShown: boolean) => {
  const { showDialog, removeDialog } = useDialog();
  useEffect(() => {
    if (!isShown) return;
    const id = showDialog({
      content: <Spinner style={styles.spinner} />,
      dismissable: false,
      slideDuration: 0,
    });
    return () => removeDialog(id);
  }, [isShown, removeDialog, showDialog]);
};

const useNotifications = (isOpen: boolean) => {
  const { showToast, removeToast } = useToasts();
  useEffect(() => {
    if (isOpen) NotificationHandler.enable(container, showToast, removeToast);
    else NotificationHandler.disable();
  }, [isOpen, removeToast, showToast]);
};

const useSignInAnalytics = (isSignedIn: boolean) => {
  const recordEvent = useAnalytics();
  const { biometricUnlockEnabled, initialized } = useBiometricUnlock();
  useEffect(() => {
    if (!isSignedIn || !initialized) return;
    recordEvent(AnalyticEventName.OnboardingLogin, {
      source: AnalyticSegmentSource.N_A,
      appBrand: APP_BRAND,
      method: biometricUnlockEnabled ? 'biometric' : 'manual',
      appVersion: appInfo.version,
      platform: appInfo.platform,
      platformVersion: appInfo.platformVersion,
    });
  }, [biometricUnlockEnabled, initialized, isSignedIn, recordEvent]);
};

/**
 * Routes the user after launch and after each sign-in, according to `stages`. Returns true if the signed-in
 * account is unusable.
 */
export const useAppInit = () => {
  const { biometricUnlockEnabled, guard, initialized } = useBiometricUnlock();
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const userId = useSelector(selectors.userIdSelector);
  const isOnboarding = useNavigationState(({ routes }) =>
    routes.some(({ name }) => name === 'OnboardingStack'),
  );
  const [lastOpenFor, setLastOpenFor] = useState<Facts['lastOpenFor']>('nobody');
  const [lastCheck, setLastCheck] = useState<{ userId: string; verdict: Verdict }>();
  // A different patient may sign in at the lock screen, so a check only counts for its own user.
  const verdict = lastCheck?.userId === userId ? lastCheck.verdict : undefined;
  const stage = stageOf({
    guard,
    isPhoneKnown: initialized,
    isSignedIn,
    isBusy: useIsBusy(),
    isOnboarding,
    lastOpenFor,
    account: accountAfter(verdict),
  });

  const offerSignIn = () => {
    jump('OnboardingSignIn');
    if (biometricUnlockEnabled) jump('OnboardingSignInBiometrics');
    setLastOpenFor('guest');
  };

  const finishCheck = (result: Verdict) => {
    setLastCheck({ userId, verdict: result });
    if (result === 'phone unverified') jump('OnboardingSMSVerification');
    if (result === 'unreadable') jump('OnboardingError');
    // The notice is on the tabs, but a guest may have signed in above them.
    if (result === 'unusable') jump('Dashboard');
  };

  const check = () => {
    let isCurrent = true;
    checkAccount().then(result => isCurrent && finishCheck(result));
    return () => {
      isCurrent = false;
    };
  };

  const tryAgainLater = () => {
    const tryAgain = () => setLastCheck(undefined);
    const timer = setTimeout(tryAgain, RETRY_PAUSE);
    const subscription = AppState.addEventListener('change', state => state === 'active' && tryAgain());
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  };

  const forgetPatient = () => {
    setLastOpenFor('guest');
    setLastCheck(undefined);
  };

  const enter = useEffectEvent((name: typeof stage.name) => {
    if (name === 'guest arrives') offerSignIn();
    if (name === 'guest') forgetPatient();
    if (name === 'patient arrives' || name === 'patient signs in') return check();
    if (name.startsWith('patient') || name === 'locked') setLastOpenFor('patient');
    if (name === 'patient without network') return tryAgainLater();
  });
  useEffect(() => {
    let leave: (() => void) | undefined;
    // Just after mounting, the tabs aren't in the navigation state yet.
    const timer = setTimeout(() => {
      leave = enter(stage.name);
    });
    return () => {
      clearTimeout(timer);
      leave?.();
    };
  }, [stage.name]);

  useSpinner(stage.hasSpinner === true);
  useNotifications(stage.takesNotifications === true);
  useDynamicLinks({ isOpen: stage.takesLinks === true, isLocked: stage.name === 'locked' });
  useRejoinOffer(stage.name === 'patient');
  useSignInAnalytics(isSignedIn);
  useRelock();

  useAppReview();
  useAppUpdate();
  useSetUserAttributes(isSignedIn);
  useDeepLinkAnalytics();
  useAmwellEvent();
  useAthenaEvent();

  return verdict === 'unusable';
};

const styles = StyleSheet.create({ spinner: { alignSelf: 'center' } });
