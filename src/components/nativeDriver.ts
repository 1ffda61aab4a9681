import { Platform } from 'react-native';

/** Animations run beside the script thread where the platform can do that; a browser can't and would complain. */
export const nativeDriver = Platform.OS !== 'web';
