// Named exports: with `export *` the web build would bundle libphonenumber-js with every date import.
export {
  dateFormats,
  formatDate,
  formatDateAtVisitTimezone,
  formatDateTime,
  formatWallTime,
  getOSTimeZone,
  isPast,
  newestFirst,
} from './dates';
export { formatPhoneNumber, formatPhoneNumberE164 } from './phones';
export { formatToReadablePhone } from './readablePhone';
export { parseHtmlString, toSentenceCase, toTitleCase } from './texts';
