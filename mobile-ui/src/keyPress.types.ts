import type { GestureResponderEvent } from 'react-native';

export interface KeyPress {
  /** Makes a pressable text focusable with Tab and activatable with Enter. */
  byEnter(onPress?: (event: GestureResponderEvent) => void): object;
  /** Makes the wrapper of a switch or checkbox activatable with the space bar. */
  bySpace(onPress?: () => void): object;
}
