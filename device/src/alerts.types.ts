export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** The system alert. Without buttons it shows a single "OK". */
export interface Alerts {
  show(title: string, message?: string, buttons?: AlertButton[]): void;
  /** Cancels the alerts that are showing or waiting. A phone's own can't be closed by the app, and stay. */
  dismiss(): void;
}
