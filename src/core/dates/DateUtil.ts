/*
 * Collects date helpers on one shared instance, mostly thin layers over date-fns with a fixed US
 * English locale. The methods differ in how they treat bad input: some return null, the text
 * itself or NaN, others throw. Check that before swapping one for another. The instance has no
 * state that changes, so the order of calls doesn't matter.
 */
import { addDays } from 'date-fns/addDays';
import { differenceInYears } from 'date-fns/differenceInYears';
import { format } from 'date-fns/format';
import { formatISO } from 'date-fns/formatISO';
import { isValid } from 'date-fns/isValid';
import { enUS } from 'date-fns/locale/en-US';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';
import { subYears } from 'date-fns/subYears';
import type { DayOfWeek } from '#/core/schema/enumerations';
import { dateFromEpoch, getDaysToToday } from './moments';

const BIRTH_DATE = 'MM/dd/yyyy';
/**
 * Indexed from 0, like `Date.getMonth()`.
 */
export const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

/** The weekdays in order, with their numbers. */
export const dayOfWeekMap = Object.freeze({
  SUNDAY: 0,
  MONDAY: 1,
  TUESDAY: 2,
  WEDNESDAY: 3,
  THURSDAY: 4,
  FRIDAY: 5,
  SATURDAY: 6,
}) satisfies Readonly<Record<DayOfWeek, number>>;

class DateUtil {
  private readonly locale = enUS;

  /**
   * Gives null for empty input and for numbers; text that isn't an ISO date makes `format` throw.
   */
  formatDate(value: Date | string | number | null | undefined, pattern: string) {
    if (!value || typeof value === 'number') return null;
    return format(value instanceof Date ? value : parseISO(value), pattern, { locale: this.locale });
  }

  /** Returns the text unchanged if it doesn't match the pattern. */
  parseDate(value: Date | string, pattern: string) {
    if (value instanceof Date) return new Date(value);
    try {
      // An impossible date doesn't throw but gives an Invalid Date, hence the check below; the
      // catch covers what `parse` itself throws.
      const date = parse(value, pattern, new Date(), { locale: this.locale });
      return isValid(date) ? date : value;
    } catch {
      return value;
    }
  }

  /** "03/05/2001" becomes "2001-03-05". */
  formatDob(birthDate: string | null | undefined) {
    // Throws on text that isn't such a date, unlike `parseDate`.
    return birthDate ? format(parse(birthDate, BIRTH_DATE, new Date()), 'yyyy-MM-dd') : null;
  }

  getDaysToToday = getDaysToToday;

  translateWeekday(day: DayOfWeek, pattern = 'EEEE') {
    const today = new Date();
    // Moves within the current Sunday-to-Saturday week. On a Thursday (4), MONDAY (1) gives an
    // offset of -3, which lands on Monday.
    return format(addDays(today, dayOfWeekMap[day] - today.getDay()), pattern, { locale: this.locale });
  }

  /** "March" gives 3. */
  getMonthFromString(month: string) {
    // Spelling out day 1 keeps today's day from spilling into the next month. An unknown name
    // gives an Invalid Date, so the result is NaN.
    return parse(`${month} 1, 2012`, 'MMMM d, yyyy', new Date(), { locale: this.locale }).getMonth() + 1;
  }

  /** 2 gives "March". */
  getMonthFromNumber(index: number): string | undefined {
    return MONTHS[index];
  }

  getYearOfEpoch(milliseconds: number | string) {
    // `dateFromEpoch` takes seconds, hence the division. The year is read in the device's time
    // zone.
    return new Date(dateFromEpoch(Number(milliseconds) / 1000)).getFullYear();
  }

  getDifferenceInYears(milliseconds: number | string) {
    // Counts completed years, so it rises only on the anniversary.
    return differenceInYears(new Date(), new Date(Number(milliseconds)));
  }

  zeroPad(value: number | string, width: number) {
    // Values already wider than `width` stay whole.
    return String(value).padStart(width, '0');
  }

  /** Whether somebody born on this date ("MM/dd/yyyy") is 18 or older. */
  minAgeTest(birthDate: string | null | undefined) {
    // The expression requires two-digit months and days. An impossible date such as 02/30 passes
    // it, but then compares as false.
    return (
      /^\d{2}\/\d{2}\/\d{4}$/.test(birthDate ?? '') &&
      parse(birthDate!, BIRTH_DATE, new Date()) < subYears(new Date(), 18)
    );
  }

  nowIso() {
    return formatISO(new Date());
  }
}

export default new DateUtil();
