import { Platform, type ViewStyle } from 'react-native';

/** For what tells its focus in another way than by the browser's ring. */
export const withoutFocusRing = Platform.OS === 'web' && ({ outlineStyle: 'none' } as unknown as ViewStyle);
