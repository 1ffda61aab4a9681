import { Platform, type ViewProps } from 'react-native';

/** What a view gets whose children can, for the time being, neither be touched nor focused nor read out. */
export const hidden = (isHidden: boolean): ViewProps =>
  Platform.OS === 'web'
    ? ({ inert: isHidden } as ViewProps)
    : { 'aria-hidden': isHidden, pointerEvents: isHidden ? 'none' : 'auto' };
