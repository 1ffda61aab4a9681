import type { PushNotification } from '@wren/device';
import { AppState } from 'react-native';
import { onAccountLeft } from '#/core/accountCleanup';
import type { Toasts } from '#/core/toasts';
import { openTappedScreen } from './openTappedScreen';

/** Queues notifications until the app is unlocked and in the foreground. */
class NotificationHandler {
  enabled = false;
  navigation: object | null = null;
  showToast: Toasts['showToast'] | null = null;
  removeToast: Toasts['removeToast'] | null = null;
  queuedNotifications: PushNotification[] = [];
  private shownToasts: string[] = [];
  private stopOpening = () => {};

  constructor() {
    // The lock goes first: a tap is reported before the app is in the foreground, which may lock it.
    AppState.addEventListener('change', () => setTimeout(this.presentQueued));
  }

  enable = (navigation: object, showToast: Toasts['showToast'], removeToast: Toasts['removeToast']) => {
    Object.assign(this, { navigation, showToast, removeToast, enabled: true });
    this.presentQueued();
  };

  disable = () => {
    this.enabled = false;
  };

  handleNotification = (notification: PushNotification) => {
    this.queuedNotifications.push(notification);
    this.presentQueued();
  };

  private presentQueued = () => {
    if (!this.enabled || AppState.currentState !== 'active') return;
    for (const notification of this.queuedNotifications.splice(0)) this.present(notification);
  };

  /** A notification that opened the app has already been read; it may name a screen to navigate to. */
  private present({ title, body, data, opened }: PushNotification) {
    const text = body || title;
    if (opened && typeof data.route === 'string') {
      this.stopOpening();
      this.stopOpening = openTappedScreen(data.route);
    }
    if (!opened && text && this.showToast) this.shownToasts.push(this.showToast({ content: text }));
  }

  /** Drops pending notifications, so that the next patient doesn't see them. */
  forget = () => {
    this.queuedNotifications = [];
    this.stopOpening();
    for (const toast of this.shownToasts.splice(0)) this.removeToast?.(toast);
  };
}

const handler = new NotificationHandler();

onAccountLeft(handler.forget);

export default handler;
