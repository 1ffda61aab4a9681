export interface PushNotification {
  title?: string;
  body?: string;
  data: Record<string, unknown>;
  /** True when a tap on it opened the app. */
  opened: boolean;
}

export interface PushCallbacks {
  onRegister(registration: { token: string }): void;
  onRegistrationError(error: unknown): void;
  onNotification(notification: PushNotification): void;
}

export interface Push {
  /** Called once. Delivers the notification that launched the app; doesn't request permission. */
  configure(callbacks: PushCallbacks): void;
  /** iOS: resolves with the permissions that were granted. */
  requestPermissions(): Promise<{ alert: boolean; sound: boolean }>;
  abandonPermissions(): Promise<void>;
}
