import type { GestureResponderEvent } from 'react-native';
import type { KeyPress } from './keyPress.types';

type KeyEvent = GestureResponderEvent & { key: string };

const press = (key: string, onPress: (event: GestureResponderEvent) => void) => ({
  onKeyDown: (event: KeyEvent) => {
    if (event.key !== key) return;
    event.preventDefault();
    onPress(event);
  },
});

export const keyPress: KeyPress = {
  byEnter: onPress => (onPress ? { tabIndex: 0, ...press('Enter', onPress) } : {}),
  bySpace: onPress => (onPress ? press(' ', onPress) : {}),
};
