import type { StyleProp, ViewStyle } from 'react-native';

export interface PulseProps {
  /** Milliseconds of each fade, in and out. */
  duration: number;
  style: StyleProp<ViewStyle>;
}
