import type { PushNotification } from '@wren/device';
import { onAccountLeft } from '../accountCleanup';
import type { Toasts } from '../toasts';

/** As much of the navigation as a notification needs. */
interface Navigation {
  getState(): { routeNames: string[] };
  getParent(): Navigation | undefined;
  navigate(routeName: string): void;
}

const knowsRoute = (navigation: Navigation | undefined, name: string): boolean =>
  navigation !== undefined &&
  (navigation.getState().routeNames.includes(name) || knowsRoute(navigation.getParent(), name));

/** Holds notifications back until the app is unlocked and its screens are ready. */
class NotificationHandler {
  enabled = false;
  navigation: Navigation | null = null;
  showToast: Toasts['showToast'] | null = null;
  removeToast: Toasts['removeToast'] | null = null;
  queuedNotifications: PushNotification[] = [];

  enable = (navigation: Navigation, showToast: Toasts['showToast'], removeToast: Toasts['removeToast']) => {
    Object.assign(this, { navigation, showToast, removeToast, enabled: true });
    for (const notification of this.queuedNotifications.splice(0)) this.handleNotification(notification);
  };

  disable = () => {
    this.enabled = false;
  };

  handleNotification = (notification: PushNotification) => {
    if (this.enabled) this.present(notification);
    else this.queuedNotifications.push(notification);
  };

  /** One that opened the app has been read; it may name the screen to go to. */
  private present({ title, body, data: { route }, opened }: PushNotification) {
    const text = body || title;
    if (!opened && text) this.showToast?.({ content: text });
    if (opened && typeof route === 'string' && knowsRoute(this.navigation ?? undefined, route))
      this.navigation?.navigate(route);
  }
}

const handler = new NotificationHandler();

onAccountLeft(() => {
  handler.queuedNotifications = [];
});

export default handler;
