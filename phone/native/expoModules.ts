import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import { DeviceEventEmitter, Platform } from 'react-native';
import { expo } from '../../app.json';
import { submitPages } from '../support/network';
import { NativeRequest, NativeResponse } from './fetch';
import { File } from './fileSystem';
import { phone } from './phone';

const core = require('expo-modules-core');
const { SharedObject, NativeModule } = core;

const secrets = new Map<string, string>();
const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true });
const notificationPermission = async () => ({ granted: phone.allowsNotifications, canAskAgain: false });
const open = async (address: string) => void phone.opened.push(address);

/**
 * Android has no auth session: the browser returns through a deep link, and the app comes to the foreground.
 */
const signInOnAndroid = async (address: string) => {
  DeviceEventEmitter.emit('change', 'background');
  DeviceEventEmitter.emit('url', { url: await submitPages(address, phone.signInFields) });
  setTimeout(() => DeviceEventEmitter.emit('change', 'active'));
};

/** A tap on a notification, as each platform reports it for one that wasn't sent by Expo's service. */
export const tapOn = (data: Record<string, string>) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: {
    date: Date.now(),
    request: {
      identifier: randomUUID(),
      ...(Platform.OS === 'ios'
        ? { content: { data: null }, trigger: { type: 'push', payload: { aps: {}, ...data } } }
        : { content: { data }, trigger: { type: 'push', channelId: null } }),
    },
  },
});

/**
 * Mocks of the Swift and Kotlin side of Expo's modules and ours. The others are jest-expo's, which return
 * nothing.
 */
const modules: Record<string, object> = {
  CalendarNext: {
    ExpoCalendar: SharedObject,
    ExpoCalendarEvent: SharedObject,
    ExpoCalendarAttendee: SharedObject,
    ExpoCalendarReminder: SharedObject,
  },
  ExpoApplication: {
    applicationId: expo.scheme,
    nativeApplicationVersion: expo.version,
    nativeBuildVersion: '42',
    androidId: 'device-id',
    getIosIdForVendorAsync: async () => 'device-id',
  },
  ExpoCrypto: {
    randomUUID,
    getRandomValues: randomFillSync,
    digest: (_: string, into: Uint8Array, bytes: Uint8Array) =>
      into.set(createHash('sha256').update(bytes).digest()),
  },
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExpoIntentLauncher: {
    async startActivity(action: string, { data }: { data?: string }) {
      await open(data ?? action);
      return { resultCode: -1 };
    },
  },
  ExpoLocalAuthentication: {
    hasHardwareAsync: async () => phone.hasBiometrics,
    isEnrolledAsync: async () => phone.hasBiometrics,
    supportedAuthenticationTypesAsync: async () => [2],
    async authenticateAsync() {
      phone.recognitions++;
      return { success: phone.hasBiometrics };
    },
  },
  ExpoLocation: {
    getForegroundPermissionsAsync: granted,
    requestForegroundPermissionsAsync: granted,
    // Phoenix
    getCurrentPositionAsync: async () => ({ coords: { latitude: 33.4484, longitude: -112.074 } }),
  },
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationChannelManager: {},
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: notificationPermission,
    requestPermissionsAsync: notificationPermission,
  },
  ExpoNotificationPresenter: { dismissAllNotificationsAsync: async () => void phone.notifications.splice(0) },
  ExpoNotificationsEmitter: {
    getLastNotificationResponse: () => (phone.launchedBy ? tapOn(phone.launchedBy) : null),
    clearLastNotificationResponse() {},
  },
  ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'device-token' },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => secrets.delete(key),
  },
  ExpoSharing: { shareAsync: open },
  ExpoTopicSubscriptionModule: {},
  ExpoTrackingTransparency: { getPermissionsAsync: granted },
  ExpoWebBrowser: {
    getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['browser'] }),
    openAuthSessionAsync: async (address: string) => ({
      type: 'success',
      url: await submitPages(address, phone.signInFields),
    }),
    async openBrowserAsync(address: string) {
      void (address.includes('/authorize') ? signInOnAndroid(address) : open(address));
      return { type: 'opened' };
    },
  },
  WrenPhone: {
    async viewFile(address: string) {
      phone.fileInViewer = address;
      await open(address);
    },
    async closeFiles() {
      if (Platform.OS === 'ios') phone.fileInViewer = undefined;
    },
    forgetWebPages: async () => void phone.cookies.clear(),
    closeAlerts: async () => void phone.alerts.splice(0),
    ...(Platform.OS === 'android' && {
      openPrivateTab: async (address: string) => void phone.privateTabs.push(address),
      async drawPdf(address: string) {
        await new File(address).bytes();
        return ['file:///page-0.png'];
      },
    }),
  },
};

for (const lookUp of ['requireNativeModule', 'requireOptionalNativeModule']) {
  const original = core[lookUp];
  core[lookUp] = (name: string) => {
    // jest-expo simulates Expo Go, where push throws on Android. A real build has no such module.
    if (name === 'ExpoGo') return null;
    return modules[name]
      ? Object.assign(new NativeModule(), { removeListeners() {} }, modules[name])
      : original(name);
  };
}
