import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { throwIfRefused } from '#/core/graphql/refusals';
import { deregisterDevice, registerDevice } from '#/core/push/deviceRegistration';
import { store } from '#/core/store';
import { actions, selectors } from '#/core/store/pushNotification';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { useErrorMessageToast } from './useErrorMessageToast';

const setRegistered = async (isRegistered: boolean) => {
  const deviceToken = selectors.tokenSelector(store.getState());
  if (!deviceToken) throw new Error('No device token available');
  if (isRegistered) throwIfRefused((await registerDevice(deviceToken)).data?.registerDevice);
  else throwIfRefused((await deregisterDevice(deviceToken)).data?.deleteRegistrations);
};

/** Registers or de-registers this device when the permission was changed in the system settings. */
export const useDeviceRegistrationSync = (isPushOnAtFirst: boolean) => {
  const dispatch = useThunkDispatch();
  const showFailure = useErrorMessageToast();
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
