import { isIos } from '../platform';
import { Platform } from '../schema/enumerations';

/** The platform that the device registers for push as. */
export const phonePlatform = isIos ? Platform.IOS : Platform.ANDROID;
