import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WuiRefreshControlProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** On phones, the height of a header that overlays the list. */
  progressViewOffset?: number;
  /** Passed by the scroll view: its style and, in the browser, itself as the child. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
