import { Platform, type PressableProps } from 'react-native';

/** Marks a button as selected for screen readers. In a browser buttons support only `aria-pressed`. */
export const chosen = (isChosen: boolean): PressableProps =>
  Platform.OS === 'web' ? ({ 'aria-pressed': isChosen } as PressableProps) : { 'aria-selected': isChosen };
