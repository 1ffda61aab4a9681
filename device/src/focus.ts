import { AccessibilityInfo, type HostInstance, TextInput } from 'react-native';

export const moveFocus = (element: HostInstance) =>
  AccessibilityInfo.sendAccessibilityEvent(element, 'focus');

export const isTyping = () => Boolean(TextInput.State.currentlyFocusedInput());
