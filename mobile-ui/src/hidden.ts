import { Platform, type ViewProps } from 'react-native';

/** Props that make a view's children untouchable, unfocusable and hidden from screen readers. */
export const hidden = (isHidden: boolean): ViewProps =>
  Platform.OS === 'web'
    ? ({ inert: isHidden } as ViewProps)
    : { 'aria-hidden': isHidden, pointerEvents: isHidden ? 'none' : 'auto' };
