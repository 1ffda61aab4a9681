import type { KeyPress } from './keyPress.types';

/** Phones handle keyboard access themselves. */
export const keyPress: KeyPress = { byEnter: () => ({}), bySpace: () => ({}) };
