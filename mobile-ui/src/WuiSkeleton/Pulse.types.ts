import type { StyleProp, ViewStyle } from 'react-native';

export interface PulseProps {
  /** Milliseconds from unseen to seen; as many lead back. */
  duration: number;
  style: StyleProp<ViewStyle>;
}
