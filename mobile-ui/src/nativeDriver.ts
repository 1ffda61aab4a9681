import { Platform } from 'react-native';

/** Whether animations can use the native driver; browsers warn about it. */
export const nativeDriver = Platform.OS !== 'web';
