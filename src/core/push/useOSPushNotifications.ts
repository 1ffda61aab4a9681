import { keyValueStore } from '@wren/device';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState } from 'react-native';
import { useSelector } from 'react-redux';
import StorageKeys from '../StorageKeys';
import { selectors as authSelectors } from '../store/auth';
import { actions, selectors } from '../store/pushNotification';
import { useThunkDispatch } from '../store/useThunkDispatch';
import { useToasts } from '../toasts';

const TOAST_SHOWN = 'permissionToastShown';
const HALF_A_YEAR = 15_552_000_000;

const readNumber = async (key: string) => Number(await keyValueStore.get(key)) || 0;

/** After each "not now" the app asks more rarely. */
const isTimeToAsk = async (hasJustSignedIn: boolean) => {
  const [skips, lastSkip] = await Promise.all([
    readNumber(StorageKeys.PERMISSION_SKIP_COUNT),
    readNumber(StorageKeys.PERMISSION_SKIP_TIMESTAMP),
  ]);
  if (skips < 2) return skips === 0 || hasJustSignedIn;
  return Date.now() - lastSkip > HALF_A_YEAR;
};

/** When the home screen asks the patient to allow notifications, ahead of the phone's own question. */
export const useOSPushNotifications = () => {
  const { t } = useTranslation('screen-NotificationSetting-useOSPushNotifications');
  const { showToast } = useToasts();
  const dispatch = useThunkDispatch();
  const isAuthenticated = useSelector(authSelectors.isAuthenticatedSelector);
  const permission = useSelector(selectors.permissionSelector);
  const [isModalVisible, setIsModalVisible] = useState(false);
  const wasAuthenticated = useRef(isAuthenticated);

  // biome-ignore lint/correctness/useExhaustiveDependencies: signing out forgets the status
  useEffect(() => {
    const check = () => void dispatch(actions.checkPermission());
    check();
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') check();
    });
    return () => subscription.remove();
  }, [dispatch, isAuthenticated]);

  useEffect(() => {
    let isCurrent = true;

    const offer = async () => {
      const hasJustSignedIn = !wasAuthenticated.current;
      wasAuthenticated.current = true;
      if ((await isTimeToAsk(hasJustSignedIn)) && isCurrent) setIsModalVisible(true);
    };

    const celebrate = async () => {
      if ((await keyValueStore.get(TOAST_SHOWN)) === 'true' || !isCurrent) return;
      showToast({ content: t('notificationEnabled'), icon: 'check' });
      await keyValueStore.set(TOAST_SHOWN, 'true');
    };

    if (isAuthenticated && permission === 'denied') void offer();
    else if (!isAuthenticated || permission !== 'unavailable') {
      wasAuthenticated.current = isAuthenticated;
      setIsModalVisible(false);
      if (permission === 'granted') void celebrate();
    }
    return () => {
      isCurrent = false;
    };
  }, [isAuthenticated, permission, showToast, t]);

  const handleAllow = async () => {
    await dispatch(actions.requestPermission());
    setIsModalVisible(false);
  };

  const handleSkip = async () => {
    const skips = await readNumber(StorageKeys.PERMISSION_SKIP_COUNT);
    await Promise.all([
      keyValueStore.set(StorageKeys.PERMISSION_SKIP_COUNT, `${skips + 1}`),
      keyValueStore.set(StorageKeys.PERMISSION_SKIP_TIMESTAMP, `${Date.now()}`),
    ]);
    setIsModalVisible(false);
  };

  return { isModalVisible, handleAllow, handleSkip };
};
