// By name: after an `export *` the web build would bring libphonenumber-js along with every date.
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
export { parseHtmlString, toTitleCase } from './texts';
