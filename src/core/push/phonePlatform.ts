import { isIos } from '#/core/platform';
import { Platform } from '#/core/schema/enumerations';

/** The platform that the device registers for push as. */
export const phonePlatform = isIos ? Platform.IOS : Platform.ANDROID;
