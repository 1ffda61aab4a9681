import {
  dateFormats,
  formatDate,
  formatDateAtVisitTimezone,
  formatDateTime,
  formatPhoneNumber,
  formatPhoneNumberE164,
  formatToReadablePhone,
  isPast,
  parseHtmlString,
  toTitleCase,
} from '.';

test.each([
  ['a date', formatDate('2024-03-05', dateFormats.fullDate), 'Mar 5, 2024'],
  ['a text that is no date', formatDate('soon', dateFormats.fullDate), null],
  [
    'a visit in winter',
    formatDateAtVisitTimezone('2024-01-15T15:30Z', 'America/New_York', dateFormats.timeWithTimezone),
    '10:30 AM EST',
  ],
  [
    'a visit in summer',
    formatDateAtVisitTimezone('2024-07-15T15:30Z', 'America/New_York', dateFormats.timeWithTimezone),
    '11:30 AM EDT',
  ],
  [
    'a visit without a zone',
    formatDateAtVisitTimezone('2024-01-15T15:30Z', '', dateFormats.timeWithTimezone),
    '3:30 PM UTC',
  ],
  [
    'a visit in an unknown zone',
    formatDateAtVisitTimezone('2024-01-15T15:30Z', 'Mars/Olympus', dateFormats.timeWithTimezone),
    null,
  ],
  ['a visit without a date', formatDateAtVisitTimezone(null, 'America/New_York', dateFormats.fullDate), null],
  [
    'a moment',
    formatDateTime('2024-01-15T15:30Z', dateFormats.shortMonthDateWithTimezone, 'America/Chicago'),
    'Mon, Jan 15, 9:30 AM CST',
  ],
  [
    'a moment in an unknown zone',
    formatDateTime('2024-01-15T15:30Z', dateFormats.fullDate, 'Mars/Olympus'),
    null,
  ],
  ['a phone number', formatPhoneNumber('602 555 0142'), '(602) 555-0142'],
  ['a phone number that is too short', formatPhoneNumber('12'), null],
  ['a phone number for a service', formatPhoneNumberE164('(602) 555-0142'), '+16025550142'],
  ['a phone number with dots', formatToReadablePhone('602.555.0142'), '(602) 555-0142'],
  ['HTML', parseHtmlString('<p class="x">Hi</p>\n'), 'Hi'],
  ['capitals', toTitleCase('GOOD  MORNING'), 'Good  Morning'],
])('formats %s', (_, shown, expected) => expect(shown).toBe(expected));

test('a phone number of eleven digits is refused', () => {
  expect(() => formatToReadablePhone('16025550142')).toThrow(
    'Invalid phone number. Must be a 10-digit number.',
  );
});

test('a day is past only once it has ended in the device’s time zone', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 59) });
  expect(['2024-03-04', '2024-03-05', '2024-03-06'].map(day => isPast(day))).toEqual([true, false, false]);
  expect([isPast(new Date(2024, 2, 5, 23, 58)), isPast('no date')]).toEqual([true, false]);
  jest.useRealTimers();
});
