import { permissions } from './permissions.web';
import type { Push, PushCallbacks, PushNotification } from './push.types';
import { storage } from './storage.web';
import { scoped, serverUrl } from './world.web';

const TOKEN = scoped('push/device');

let callbacks: PushCallbacks | undefined;
let stream: EventSource | undefined;
let token: string | undefined;
const inBackground = new Set<Notification>();

const deviceToken = () => {
  token ??= storage.get(TOKEN) ?? crypto.randomUUID();
  storage.set(TOKEN, token);
  return token;
};

/** In the foreground the app shows the notification, in the background the browser does. */
const show = (notification: Omit<PushNotification, 'opened'>) => {
  if (document.visibilityState === 'visible') {
    callbacks?.onNotification({ ...notification, opened: false });
    return;
  }
  const shown = new Notification(notification.title ?? document.title, { body: notification.body });
  inBackground.add(shown);
  shown.onclick = () => {
    window.focus();
    callbacks?.onNotification({ ...notification, opened: true });
  };
};

const listen = async () => {
  if (stream || (await permissions.notifications()) !== 'granted') return;
  stream = new EventSource(`${serverUrl}/push/stream?token=${deviceToken()}`);
  stream.onmessage = ({ data }) => show({ data: {}, ...JSON.parse(data) });
};

const stopListening = () => {
  stream?.close();
  stream = undefined;
};

export const push: Push = {
  configure(given) {
    callbacks = given;
    given.onRegister({ token: deviceToken() });
    void listen();
    void navigator.permissions?.query({ name: 'notifications' }).then(status => {
      status.onchange = () => (status.state === 'granted' ? listen() : stopListening());
    });
  },
  async requestPermissions() {
    const granted = (await permissions.requestNotifications()) === 'granted';
    if (granted) callbacks?.onRegister({ token: deviceToken() });
    await listen();
    return { alert: granted, sound: granted };
  },
  async abandonPermissions() {
    stopListening();
    token = undefined;
    storage.remove(TOKEN);
  },
  async removeShown() {
    for (const notification of inBackground) notification.close();
    inBackground.clear();
  },
};
