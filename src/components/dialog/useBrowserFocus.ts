import type { Ref } from 'react';
import type { View } from 'react-native';

/** A phone has no keyboard's focus to look after. */
export const useBrowserFocus = (_isOpen: boolean, _onEscape: () => void): Ref<View> | undefined => undefined;
