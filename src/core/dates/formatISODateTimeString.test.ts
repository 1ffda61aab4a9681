/*
 * Checks that the day and time written in the text are shown as they stand, whether Z, an offset
 * or nothing follows, and that unparseable text throws.
 */
import { formatISODateTimeString } from './formatISODateTimeString';

test.each([
  ['1987-04-21T00:00:00.000Z', '4/21/1987 12:00 AM'],
  ['2024-03-05T23:30:00-07:00', '3/5/2024 11:30 PM'],
  ['2024-03-05T00:15:00+0530', '3/5/2024 12:15 AM'],
  ['2024-03-05T14:30:00', '3/5/2024 2:30 PM'],
  ['2024-03-05', '3/5/2024 12:00 AM'],
])('%s keeps its own day and time', (text, shown) => {
  expect(formatISODateTimeString(text, 'M/d/yyyy h:mm a')).toBe(shown);
});

test('throws on an invalid date', () => {
  expect(() => formatISODateTimeString('soon', 'd')).toThrow('Invalid ISO Date String: soon');
});
