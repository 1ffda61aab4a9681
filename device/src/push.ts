import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type Notification,
  requestPermissionsAsync,
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import { Platform } from 'react-native';
import type { Push, PushCallbacks, PushNotification } from './push.types';
import { withinTime } from './withinTime';

/** Without a network there may be no token for long. */
const LONGEST_WAIT = 3000;

let callbacks: PushCallbacks | undefined;

/** On iOS `content.data` holds only what Expo's own push service sends; other senders' data is beside `aps`. */
const dataOf = ({ content, trigger }: Notification['request']) => {
  const { aps: _, ...payload } = (trigger && 'payload' in trigger && trigger.payload) || {};
  return { ...payload, ...content.data };
};

const toPushNotification = ({ request }: Notification, opened: boolean): PushNotification => ({
  title: request.content.title ?? undefined,
  body: request.content.body ?? undefined,
  data: dataOf(request),
  opened,
});

const register = async () => {
  try {
    await callbacks?.onRegister({ token: (await getDevicePushTokenAsync()).data });
  } catch (error) {
    callbacks?.onRegistrationError(error);
  }
};

export const push: Push = {
  configure(given) {
    callbacks = given;
    addPushTokenListener(({ data }) => given.onRegister({ token: data }));
    addNotificationReceivedListener(notification =>
      given.onNotification(toPushNotification(notification, false)),
    );

    // The tap that launched the app may be reported in both ways.
    let lastOpened: string | undefined;
    const open = (notification: Notification) => {
      if (notification.request.identifier === lastOpened) return;
      lastOpened = notification.request.identifier;
      given.onNotification(toPushNotification(notification, true));
      clearLastNotificationResponse();
    };
    addNotificationResponseReceivedListener(({ notification }) => open(notification));
    const launchedBy = getLastNotificationResponse();
    if (launchedBy) open(launchedBy.notification);

    // Android issues a token without permission; on iOS a token is useless until permission is granted.
    if (Platform.OS === 'android') void register();
    else void getPermissionsAsync().then(({ granted }) => (granted ? register() : undefined));
  },

  async requestPermissions() {
    const { granted, ios } = await requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true } });
    if (granted) await withinTime(LONGEST_WAIT, register()).catch(() => {});
    return { alert: ios?.allowsAlert ?? granted, sound: ios?.allowsSound ?? granted };
  },

  abandonPermissions: unregisterForNotificationsAsync,
  removeShown: dismissAllNotificationsAsync,
};
