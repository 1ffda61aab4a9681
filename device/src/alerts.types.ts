export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** The system alert. Without buttons it shows a single "OK". */
export interface Alerts {
  show(title: string, message?: string, buttons?: AlertButton[]): void;
}
