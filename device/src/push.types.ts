export interface PushNotification {
  title?: string;
  body?: string;
  data: Record<string, unknown>;
  /** True when a tap on it opened the app. */
  opened: boolean;
}

export interface PushCallbacks {
  /** May resolve once the token is stored. */
  onRegister(registration: { token: string }): unknown;
  onRegistrationError(error: unknown): void;
  onNotification(notification: PushNotification): void;
}

export interface Push {
  /** Called once. Delivers the notification that launched the app; doesn't request permission. */
  configure(callbacks: PushCallbacks): void;
  /** Also gets the push token. iOS: resolves with the permissions that were granted. */
  requestPermissions(): Promise<{ alert: boolean; sound: boolean }>;
  abandonPermissions(): Promise<void>;
  /** Removes the app's notifications that the phone still lists. */
  removeShown(): Promise<void>;
}
