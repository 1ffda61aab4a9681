import { Platform, type PressableProps } from 'react-native';

/** Tells a screen reader that a button stands for the present choice. In a browser only "pressed" fits a button. */
export const chosen = (isChosen: boolean): PressableProps =>
  Platform.OS === 'web' ? ({ 'aria-pressed': isChosen } as PressableProps) : { 'aria-selected': isChosen };
