import { isIos } from '../platform';
import { Platform } from '../schema/enumerations';

/** The kind of phone that the server sends notifications to. */
export const phonePlatform = isIos ? Platform.IOS : Platform.ANDROID;
