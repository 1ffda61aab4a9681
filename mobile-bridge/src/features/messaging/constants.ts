import { formatToReadablePhone } from '../../formats';
import { settings } from '../../settings';

export const MAX_MESSAGE_LENGTH = 3500;
export const MAX_SUBJECT_LENGTH = 400;
export const MAX_PROVIDER_NOTE_LENGTH = 3000;
export const SHOW_REMAINING_CHARS_THRESHOLD = 50;

/* `…_OTHER` is the same number as buttons show it: (480) 555-0100. */
export const AFTERCARE_SUPPORT_PHONE_NUMBER = settings.supportPhones.aftercare;
export const AFTERCARE_SUPPORT_PHONE_NUMBER_OTHER = formatToReadablePhone(AFTERCARE_SUPPORT_PHONE_NUMBER);
export const KESTREL_SUPPORT_PHONE_NUMBER = settings.supportPhones.kestrel;
export const KESTREL_SUPPORT_PHONE_NUMBER_OTHER = formatToReadablePhone(KESTREL_SUPPORT_PHONE_NUMBER);
export const WREN_SUPPORT_PHONE_NUMBER = settings.supportPhones.wren;
