/*
 * Offers the same two methods on the web, where they do nothing.
 */
import type { KeyboardAdjust } from './small.types';

export const keyboardAdjust: KeyboardAdjust = { pan: () => undefined, resize: () => undefined };
