export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface SystemAlert {
  title: string;
  message?: string;
  buttons?: AlertButton[];
}

interface AlertOptions {
  /** The lock screen's own alerts show above the lock. Never set it for one that tells about the patient. */
  isAboveLock?: boolean;
}

/**
 * The system alert. Without buttons it shows a single "OK". While the app is locked it waits, and one that is
 * showing disappears until the patient has unlocked the app.
 */
export interface Alerts {
  show(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void;
  /** Cancels the alerts that are showing. */
  dismiss(): void;
}
