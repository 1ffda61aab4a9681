import type { GestureResponderEvent, TextProps } from 'react-native';

/** Puts a pressable text into the order of the Tab key and lets the Enter key press it. */
export const openedByKey = (onPress: TextProps['onPress']): object =>
  onPress
    ? {
        tabIndex: 0,
        onKeyDown: (event: { key: string } & GestureResponderEvent) => {
          if (event.key === 'Enter') onPress(event);
        },
      }
    : {};
