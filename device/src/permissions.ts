import {
  getPermissionsAsync,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import { getTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import type { PermissionStatus, Permissions } from './permissions.types';

const inWords = ({ granted, canAskAgain }: NotificationPermissionsStatus): PermissionStatus => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

const TRACKING = { granted: 'authorized', denied: 'denied', undetermined: 'not-determined' } as const;

export const permissions: Permissions = {
  notifications: async () => inWords(await getPermissionsAsync()),
  requestNotifications: async () =>
    inWords(await requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true } })),
  tracking: async () =>
    Platform.OS === 'ios' ? TRACKING[(await getTrackingPermissionsAsync()).status] : 'unavailable',
};
