/*
 * Switches the keyboard mode through `phone`; where that or its method is absent, nothing happens.
 */
import { phone } from './phone';
import type { KeyboardAdjust } from './small.types';

export const keyboardAdjust: KeyboardAdjust = {
  pan: () => void phone?.setKeyboardMode?.('pan'),
  resize: () => void phone?.setKeyboardMode?.('resize'),
};
