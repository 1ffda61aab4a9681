import { moveFocus } from '@wren/device';
import { type ComponentRef, useCallback, useRef } from 'react';
import type { Text, View } from 'react-native';

/** Moves the accessibility focus to the element that has `focusRef`. */
export const useSetAccessibilityFocus = () => {
  const focusRef = useRef<ComponentRef<typeof View> & ComponentRef<typeof Text>>(null);
  const setFocus = useCallback(() => {
    if (focusRef.current) moveFocus(focusRef.current);
  }, []);

  return { focusRef, setFocus };
};
