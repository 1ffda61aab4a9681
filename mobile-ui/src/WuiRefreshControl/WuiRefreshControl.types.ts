import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WuiRefreshControlProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** On phones, the height of a header that lies over the list. */
  progressViewOffset?: number;
  /** The scroll view gives its own style and, in the browser, itself. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
