import { format, isValid, parseISO } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { formatInTimeZone } from 'date-fns-tz';

/** `formatDateAtVisitTimezone` appends the zone to the two formats that are named for it. */
export const dateFormats = {
  dateWithTimezone: 'EEE, MMM d, h:mm aa',
  dbDate: 'yyyy-MM-dd',
  fullDate: 'MMM d, yyyy',
  timeWithTimezone: 'h:mm aa',
  shortDate: 'MMM d',
  shortDateWithTime: 'MMM d, h:mm aa',
  shortDayWithFullDate: 'EEEE, MMM d, yyyy',
  shortMonthDateWithTimezone: 'EEE, MMM d, h:mm aa zzz',
  shortDayName: 'EEEE',
} as const;

export const getOSTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

const read = (value: Date | string) => (typeof value === 'string' ? parseISO(value) : value);

export const formatDate = (value: Date | string, pattern: string) => {
  try {
    const date = read(value);
    return typeof value === 'string' && !isValid(date) ? null : format(date, pattern);
  } catch (error) {
    console.warn('Error on formatDate: ', error);
    return null;
  }
};

const zoneAbbreviation = (date: Date, timeZone: string) => {
  try {
    return formatInTimeZone(date, timeZone, 'zzz', { locale: enUS });
  } catch (error) {
    console.warn('Failed to get timezone abbreviation:', error);
    return '';
  }
};

/** Formats a date in the visit's time zone. */
export const formatWallTime = (
  value: Date | string | null | undefined,
  timeZone: string | null | undefined,
  pattern: string,
) => {
  if (value === null || value === undefined) return null;
  if (typeof value !== 'string' && !(value instanceof Date)) {
    console.warn('Unsupported visitDate type:', typeof value);
    return null;
  }
  try {
    return formatInTimeZone(read(value), timeZone || 'UTC', pattern, { locale: enUS });
  } catch {
    return null;
  }
};

/** The same, with the zone's name appended. */
export const formatDateAtVisitTimezone: typeof formatWallTime = (value, timeZone, pattern) => {
  const wallTime = formatWallTime(value, timeZone, pattern);
  if (wallTime === null) return null;
  return `${wallTime} ${zoneAbbreviation(read(value as Date | string), timeZone || 'UTC')}`.trim();
};

export const formatDateTime = (value: Date | string, pattern: string, timeZone?: string) =>
  typeof value === 'string'
    ? formatWallTime(value, timeZone || getOSTimeZone(), pattern)
    : formatDate(value, pattern);

/** A sorted copy. Equal dates keep their order; missing and invalid ones come last. */
export const newestFirst = <Item>(
  items: readonly Item[],
  dateOf: (item: Item) => string | null | undefined,
) =>
  items
    .map(item => ({ item, time: parseISO(dateOf(item) ?? '').getTime() || 0 }))
    .sort((one, other) => other.time - one.time)
    .map(({ item }) => item);

const DATE_ONLY = /^\d{4}-\d{2}-\d{2}$/;

/** A date without a time is past once that day has ended in the device's time zone. */
export const isPast = (value: Date | string) => {
  if (typeof value === 'string' && DATE_ONLY.test(value))
    return value < format(new Date(), dateFormats.dbDate);
  return new Date(value).getTime() < Date.now();
};
