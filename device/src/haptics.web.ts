import type { Haptics } from './small.types';

export const haptics: Haptics = { tap: () => void navigator.vibrate?.(10) };
