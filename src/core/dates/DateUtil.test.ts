/*
 * Pins down the date helpers under a fake clock, set to a leap day so that year and month
 * arithmetic meets its awkward cases. Some tests move the clock further; the hooks set it anew
 * before each test and restore the real one after it.
 */
import DateUtil, { dayOfWeekMap } from './DateUtil';
import { dateFromEpoch, parseDateTime } from './moments';

/** A Thursday, 3:30 PM local time. */
const NOW = new Date(2024, 1, 29, 15, 30, 12, 345);

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

it.each([
  ['08:00', [8, 0]],
  ['8:00 AM', [8, 0]],
  ['8:00AM', [8, 0]],
  ['12:30 AM', [0, 30]],
  ['12:30 PM', [12, 30]],
  ['1:15 PM', [13, 15]],
  ['23:59', [23, 59]],
])('parses %s as a time today', (text, [hours, minutes]) => {
  // Seconds become zero, but the clock's 345 milliseconds stay.
  expect(parseDateTime(text)).toEqual(new Date(2024, 1, 29, hours, minutes, 0, 345));
});

// A number gives null even where it would be a valid epoch, just like empty or missing input.
it.each([
  ['', 'h:mm a', null],
  [undefined, 'h:mm a', null],
  [1709247600000, 'h:mm a', null],
  ['2024-03-05', 'MMMM do, yyyy', 'March 5th, 2024'],
  ['2024-03-05T09:05:00', 'h:mm a', '9:05 AM'],
  [NOW, 'EEEE, LLLL d, y', 'Thursday, February 29, 2024'],
])('formats %p as %s', (value, pattern, text) => {
  expect(DateUtil.formatDate(value, pattern)).toBe(text);
});

it('returns unparseable input unchanged', () => {
  expect(DateUtil.parseDate('03/05/2024', 'MM/dd/yyyy')).toEqual(new Date(2024, 2, 5));
  // Fits the pattern's shape, but February has no 30th.
  expect(DateUtil.parseDate('02/30/2024', 'MM/dd/yyyy')).toBe('02/30/2024');
  const copy = DateUtil.parseDate(NOW, 'MM/dd/yyyy');
  expect(copy).toEqual(NOW);
  // A `Date` comes back as a copy, so changing the result leaves the caller's value alone.
  expect(copy).not.toBe(NOW);
});

// Eighteen years before the leap day is February 28, 2006, 3:30 PM: midnight of that day lies
// before it, March 1 after it. '3/1/1990' fails for its single digits.
it.each([
  ['02/28/2006', true],
  ['03/01/2006', false],
  ['3/1/1990', false],
  ['02/30/1990', false],
  ['', false],
  [undefined, false],
])('tells whether somebody born on %s is of age', (birthDate, isOfAge) => {
  expect(DateUtil.minAgeTest(birthDate)).toBe(isOfAge);
});

it('counts an 18th birthday as of age, and the day before not', () => {
  // At 12:30 AM the limit is May 10, 2006, 12:30 AM, half an hour after the birth date's midnight.
  jest.setSystemTime(new Date(2024, 4, 10, 0, 30));
  expect(DateUtil.minAgeTest('05/10/2006')).toBe(true);
  expect(DateUtil.minAgeTest('05/11/2006')).toBe(false);
});

it('counts days by UTC midnights', () => {
  jest.setSystemTime(new Date('2024-03-01T00:10:00Z'));
  // Only twenty minutes apart, but a UTC midnight lies between them. Later days count as negative.
  expect(DateUtil.getDaysToToday('2024-02-29T23:50:00Z')).toBe(1);
  expect(DateUtil.getDaysToToday(new Date('2024-03-01T23:00:00Z'))).toBe(0);
  expect(DateUtil.getDaysToToday('2024-03-04T00:00:00Z')).toBe(-3);
  expect(DateUtil.getDaysToToday('')).toBeNaN();
});

it("names days and months regardless of today's date", () => {
  const week = Object.keys(dayOfWeekMap) as (keyof typeof dayOfWeekMap)[];
  expect(week.map(day => DateUtil.translateWeekday(day, 'ccccc')).join('')).toBe('SMTWTFS');
  expect(DateUtil.translateWeekday('MONDAY')).toBe('Monday');
  // Even on the 31st, which many months lack.
  jest.setSystemTime(new Date(2024, 0, 31));
  expect(DateUtil.getMonthFromString('February')).toBe(2);
  expect(DateUtil.getMonthFromString('Smarch')).toBeNaN();
  // These indexes start at 0, whereas `getMonthFromString` counts from 1, so 2 is March here and
  // February above.
  expect([2, 12].map(DateUtil.getMonthFromNumber)).toEqual(['March', undefined]);
});

it('formats times and numbers as the services expect', () => {
  expect(DateUtil.formatDob('03/05/2001')).toBe('2001-03-05');
  expect(DateUtil.formatDob('')).toBeNull();
  // The argument is in seconds, and the fraction is cut off, not rounded.
  expect(dateFromEpoch(1.9)).toBe('1970-01-01T00:00:01.000Z');
  // The offset depends on the machine's time zone, so any is accepted.
  expect(DateUtil.nowIso()).toMatch(/^2024-02-29T15:30:12([+-]\d\d:\d\d|Z)$/);
  expect([DateUtil.zeroPad(7, 2), DateUtil.zeroPad(123, 2)]).toEqual(['07', '123']);
  const birth = String(new Date(2000, 2, 1).getTime());
  // The 24th birthday is a day away, so only 23 full years have passed.
  expect([DateUtil.getYearOfEpoch(birth), DateUtil.getDifferenceInYears(birth)]).toEqual([2000, 23]);
});
