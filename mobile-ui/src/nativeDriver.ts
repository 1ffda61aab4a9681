import { Platform } from 'react-native';

/** Animations run beside the script thread where the platform can do that. */
export const nativeDriver = Platform.OS !== 'web';
