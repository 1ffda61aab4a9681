import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfFrameProps {
  title: string;
  /** A written file, a data address or a web address. */
  address: string;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
}
