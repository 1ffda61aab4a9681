import type { Ref } from 'react';
import type { View } from 'react-native';

/** Phones have no keyboard focus to manage. */
export const useBrowserFocus = (_isOpen: boolean, _onEscape: () => void): Ref<View> | undefined => undefined;
