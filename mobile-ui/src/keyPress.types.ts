import type { GestureResponderEvent } from 'react-native';

export interface KeyPress {
  /** For a text that can be pressed: the Tab key reaches it, the Enter key presses it. */
  byEnter(onPress?: (event: GestureResponderEvent) => void): object;
  /** For the box around a switch or a check box: the space bar presses it. */
  bySpace(onPress?: () => void): object;
}
