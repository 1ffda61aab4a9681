import { appLock, type PushNotification, push } from '@wren/device';
import { onAccountLeft } from '#/core/accountCleanup';
import type { Toasts } from '#/core/toasts';
import { openTappedScreen } from './openTappedScreen';

/** Queues notifications until the app is unlocked and navigation is ready. */
class NotificationHandler {
  enabled = false;
  navigation: object | null = null;
  showToast: Toasts['showToast'] | null = null;
  removeToast: Toasts['removeToast'] | null = null;
  queuedNotifications: PushNotification[] = [];
  private shownToasts: string[] = [];
  private stopOpening = () => {};

  enable = (navigation: object, showToast: Toasts['showToast'], removeToast: Toasts['removeToast']) => {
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

  /** A notification that opened the app has already been read; it may name a screen to navigate to. */
  private present({ title, body, data, opened }: PushNotification) {
    const text = body || title;
    if (opened && typeof data.route === 'string') this.open(data.route);
    if (!opened && text && this.showToast) this.shownToasts.push(this.showToast({ content: text }));
  }

  /** A tap is reported before the app is in the foreground, which may lock it. */
  private open(screen: string) {
    appLock.whenSeen(() => {
      this.stopOpening();
      this.stopOpening = openTappedScreen(screen);
    });
  }

  /** Drops all notifications, also those that the phone still lists, so that the next patient doesn't see them. */
  forget = async () => {
    this.queuedNotifications = [];
    this.stopOpening();
    for (const toast of this.shownToasts.splice(0)) this.removeToast?.(toast);
    await push.removeShown();
  };
}

const handler = new NotificationHandler();

onAccountLeft(handler.forget);

export default handler;
