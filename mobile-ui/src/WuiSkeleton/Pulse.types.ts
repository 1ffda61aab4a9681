import type { StyleProp, ViewStyle } from 'react-native';

export interface PulseProps {
  /** The duration of each fade in milliseconds. */
  duration: number;
  style: StyleProp<ViewStyle>;
}
