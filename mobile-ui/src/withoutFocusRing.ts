import { Platform, type ViewStyle } from 'react-native';

/** For controls that show focus without the browser's outline. */
export const withoutFocusRing = Platform.OS === 'web' && ({ outlineStyle: 'none' } as unknown as ViewStyle);
