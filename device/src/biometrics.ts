import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import type { Biometrics } from './biometrics.types';

const IN_WORDS = {
  [AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [AuthenticationType.FINGERPRINT]: 'fingerprint',
  [AuthenticationType.IRIS]: 'iris',
} as const;

const confirm = async (reason: string) => {
  const answer = await authenticateAsync({
    promptMessage: reason,
    cancelLabel: 'Cancel',
    disableDeviceFallback: true,
  });
  return answer.success;
};

export const biometrics: Biometrics = {
  kinds: async () =>
    (await hasHardwareAsync()) ? (await supportedAuthenticationTypesAsync()).map(type => IN_WORDS[type]) : [],
  isEnrolled: isEnrolledAsync,
  enrol: (_person, reason) => confirm(reason),
  confirm,
};
