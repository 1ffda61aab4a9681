/*
 * Keeps the permission status in the store up to date and turns it into a prompt, a toast or
 * nothing. One effect checks the status; the other reacts to the result together with the sign-in
 * state. A denied permission may open the prompt, and a granted one shows a toast once. The
 * returned handlers close the prompt again.
 */
import { keyValueStore } from '@wren/device';
import { useWrite } from '@wren/mobile-ui/src/useWrite/useWrite';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState } from 'react-native';
import { useSelector } from 'react-redux';
import { selectors as authSelectors } from '#/core/store/auth';
import { actions, selectors } from '#/core/store/pushNotification';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { useToasts } from '#/core/toasts';
import { isTimeToAsk, recordSkip } from './askingTime';

const TOAST_SHOWN = 'permissionToastShown';

/** Decides when the home screen shows its notifications prompt, ahead of the system's. */
export const useOSPushNotifications = () => {
  const { t } = useTranslation('screen-NotificationSetting-useOSPushNotifications');
  const { showToast } = useToasts();
  const dispatch = useThunkDispatch();
  const isAuthenticated = useSelector(authSelectors.isAuthenticatedSelector);
  const permission = useSelector(selectors.permissionSelector);
  const [isModalVisible, setIsModalVisible] = useState(false);
  // Starts as the state at mounting, so a session that was already open doesn't count as a fresh
  // sign-in.
  const wasAuthenticated = useRef(isAuthenticated);
  const { write } = useWrite();

  // biome-ignore lint/correctness/useExhaustiveDependencies: signing out resets the status
  useEffect(() => {
    const check = () => void dispatch(actions.checkPermission());
    check();
    // The patient may have changed the permission in the system's settings while the app was in
    // the background.
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') check();
    });
    return () => subscription.remove();
  }, [dispatch, isAuthenticated]);

  useEffect(() => {
    let isCurrent = true;

    const offer = async () => {
      // Read before it is overwritten and before the `await`: a later denial in the same session
      // then no longer counts as a fresh sign-in.
      const hasJustSignedIn = !wasAuthenticated.current;
      wasAuthenticated.current = true;
      if ((await isTimeToAsk(skips => skips === 0 || hasJustSignedIn)) && isCurrent) setIsModalVisible(true);
    };

    const celebrate = async () => {
      if ((await keyValueStore.get(TOAST_SHOWN)) === 'true' || !isCurrent) return;
      showToast({ content: t('notificationEnabled'), icon: 'check' });
      await keyValueStore.set(TOAST_SHOWN, 'true');
    };

    // While a signed-in patient's status is 'unavailable', neither branch runs. The ref stays
    // false after a sign-in, so it still counts as fresh when 'denied' arrives.
    if (isAuthenticated && permission === 'denied') void offer();
    else if (!isAuthenticated || permission !== 'unavailable') {
      wasAuthenticated.current = isAuthenticated;
      setIsModalVisible(false);
      if (permission === 'granted') void celebrate();
    }
    // A storage read that ends after the patient signed out or the permission changed must not
    // open the prompt or show the toast.
    return () => {
      isCurrent = false;
    };
  }, [isAuthenticated, permission, showToast, t]);

  const close = () => setIsModalVisible(false);

  const handleAllow = () =>
    write(() => dispatch(actions.requestPermission()), { onDone: close, onFailure: close });

  const handleSkip = async () => {
    await recordSkip();
    close();
  };

  return { isModalVisible, handleAllow, handleSkip };
};
