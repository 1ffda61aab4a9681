import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import type { Biometrics } from './biometrics.types';

const KIND_BY_TYPE = {
  [AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [AuthenticationType.FINGERPRINT]: 'fingerprint',
  [AuthenticationType.IRIS]: 'iris',
} as const;

const confirm = async (reason: string) => {
  const result = await authenticateAsync({
    promptMessage: reason,
    cancelLabel: 'Cancel',
    disableDeviceFallback: true,
  });
  return result.success;
};

export const biometrics: Biometrics = {
  kinds: async () =>
    (await hasHardwareAsync())
      ? (await supportedAuthenticationTypesAsync()).map(type => KIND_BY_TYPE[type])
      : [],
  isEnrolled: isEnrolledAsync,
  enrol: (_person, reason) => confirm(reason),
  confirm,
};
