import { Platform } from 'react-native';

/** Whether animations can use the native driver. */
export const nativeDriver = Platform.OS !== 'web';
