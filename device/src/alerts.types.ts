export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** The system alert. Without buttons it shows a single "OK". */
export interface Alerts {
  show(title: string, message?: string, buttons?: AlertButton[]): void;
  /**
   * Cancels the alerts that are showing or waiting. Native alerts can't be closed by the app, so they stay.
   */
  dismiss(): void;
}
