import { appInfo } from '@wren/device';

/** In a browser both are false. */
export const isIos = appInfo.platform === 'ios';
export const isAndroid = appInfo.platform === 'android';
