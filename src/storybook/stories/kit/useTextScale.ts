import type { UseTextScale } from './useTextScale.types';

/** On a phone its own text size rules. */
export const useTextScale: UseTextScale = () => undefined;
