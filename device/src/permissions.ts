/*
 * Translates the permission answers of Expo and React Native into the app's own status words.
 * Notification answers go through one function, tracking and camera answers through lookup tables.
 * The two call methods share one filtered list, so that prompting and silent checking cover the
 * same permissions.
 */
import {
  getPermissionsAsync,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import { getTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { PermissionsAndroid, Platform } from 'react-native';
import type { PermissionStatus, Permissions } from './permissions.types';

/**
 * A user who was never asked also gets "denied", since the prompt can still be shown.
 */
const toPermissionStatus = ({ granted, canAskAgain }: NotificationPermissionsStatus): PermissionStatus => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

const TRACKING = { granted: 'authorized', denied: 'denied', undetermined: 'not-determined' } as const;

const ANDROID_RESULTS = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const;

const CALL_PERMISSIONS = [
  { name: 'phone', permission: 'android.permission.READ_PHONE_STATE', fromApiLevel: 30 },
  { name: 'bluetooth', permission: 'android.permission.BLUETOOTH_CONNECT', fromApiLevel: 31 },
] as const;

/**
 * API level 30 leaves only the phone entry, 31 both, and 29 or iOS none. The platform is tested
 * first because the version is a string on iOS.
 */
const neededForCalls = () =>
  CALL_PERMISSIONS.filter(
    ({ fromApiLevel }) => Platform.OS === 'android' && Platform.Version >= fromApiLevel,
  );

export const permissions: Permissions = {
  notifications: async () => toPermissionStatus(await getPermissionsAsync()),
  requestNotifications: async () =>
    toPermissionStatus(await requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true } })),
  tracking: async () =>
    Platform.OS === 'ios' ? TRACKING[(await getTrackingPermissionsAsync()).status] : 'unavailable',
  requestCamera: async () =>
    Platform.OS === 'android'
      ? ANDROID_RESULTS[await PermissionsAndroid.request('android.permission.CAMERA')]
      : 'unavailable',
  async requestCallPermissions() {
    const needed = neededForCalls();
    if (needed.length === 0) return [];
    const results = await PermissionsAndroid.requestMultiple(needed.map(({ permission }) => permission));
    // Anything but "granted" counts as missing, whether it can be asked for again or not.
    return needed.filter(({ permission }) => results[permission] !== 'granted').map(({ name }) => name);
  },
  async missingCallPermissions() {
    const needed = neededForCalls();
    // The checks run in parallel, but Promise.all keeps their order, so the index below pairs each
    // answer with its permission.
    const granted = await Promise.all(needed.map(({ permission }) => PermissionsAndroid.check(permission)));
    return needed.filter((_, index) => !granted[index]).map(({ name }) => name);
  },
};
