import { AccessibilityInfo, type HostInstance, TextInput } from 'react-native';

export const moveFocus = (element: HostInstance) =>
  AccessibilityInfo.sendAccessibilityEvent(element, 'focus');

export const isTyping = () => Boolean(TextInput.State.currentlyFocusedInput());

/** A phone doesn't tell where the screen reader is, so this assumes that it stayed where the app put it. */
export const hasFocus = (_element: HostInstance | null): boolean => true;
