import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfFrameProps {
  title: string;
  /** A file URI, a data URI or a web URL. */
  address: string;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
}
