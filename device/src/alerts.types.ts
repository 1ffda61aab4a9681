export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** The system's own alert. Without buttons it has one, "OK". */
export interface Alerts {
  show(title: string, message?: string, buttons?: AlertButton[]): void;
}
