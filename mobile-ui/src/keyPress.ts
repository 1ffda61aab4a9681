import type { KeyPress } from './keyPress.types';

/** Phones bring their own ways to reach and press a control. */
export const keyPress: KeyPress = { byEnter: () => ({}), bySpace: () => ({}) };
