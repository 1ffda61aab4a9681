import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import hostClient from '#/core/graphql/hostClient';
import { throwIfRefused } from '#/core/graphql/refusals';
import { phonePlatform } from '#/core/push/phonePlatform';
import { DELETE_REGISTRATIONS, REGISTER_DEVICE } from '#/core/push/push.host';
import { store } from '#/core/store';
import { actions, selectors } from '#/core/store/pushNotification';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { useFailureToast } from './useFailureToast';

const setRegistered = async (isRegistered: boolean) => {
  const deviceToken = selectors.tokenSelector(store.getState());
  if (!deviceToken) throw new Error('No device token available');
  const variables = { platform: phonePlatform, deviceToken };
  if (isRegistered) {
    const { data } = await hostClient.mutate({ mutation: REGISTER_DEVICE, variables });
    throwIfRefused(data?.registerDevice);
  } else {
    const { data } = await hostClient.mutate({ mutation: DELETE_REGISTRATIONS, variables });
    throwIfRefused(data?.deleteRegistrations);
  }
};

/** Registers or de-registers this device when the permission was changed in the system settings. */
export const useDeviceRegistrationSync = (isPushOnAtFirst: boolean) => {
  const dispatch = useThunkDispatch();
  const showFailure = useFailureToast();
  const isPushOn = useRef(isPushOnAtFirst);

  useEffect(() => {
    const sync = async () => {
      const isGranted = (await dispatch(actions.checkPermission())).payload === 'granted';
      if (isGranted === isPushOn.current) return;
      try {
        await setRegistered(isGranted);
        isPushOn.current = isGranted;
      } catch (error) {
        showFailure(error, isGranted ? 'Failed to register device' : 'Failed to deregister device');
      }
    };
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') void sync();
    });
    return () => subscription.remove();
  }, [dispatch, showFailure]);
};
