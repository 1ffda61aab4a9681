/*
 * Checks `openingStatus` with cases written as plain text. `weekOf` and `at` turn the text into a
 * week and a moment, and `answerTo` turns the status back into text for comparison. The moment is
 * passed in, so no clock needs faking.
 */
import { format } from 'date-fns';
import { openingStatus } from './openingHours';

/**
 * Sunday comes first because `openingStatus` picks the day by `getDay()`, where Sunday is 0.
 */
const DAYS = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];

/** "Mon 08:00-20:00, Tue 08:30-20:00": all other days are closed. */
const weekOf = (hours: string) =>
  DAYS.map(dayOfWeek => {
    const day = hours.split(', ').find(entry => dayOfWeek.startsWith(entry.slice(0, 3).toUpperCase()));
    // Cuts off "Mon " and splits "08:00-20:00" at the hyphen. A day that isn't listed gets two
    // undefined times.
    const [openingTime, closingTime] = day?.slice(4).split('-') ?? [];
    return { dayOfWeek, openingTime, closingTime };
  });

/** The first week of 2024 began on a Monday. */
const at = (time: string) => {
  const [day, clock] = time.split(' ');
  const date = 1 + ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'].indexOf(day);
  // "Tue" has index 1 and so becomes 2 January. Without an offset the string is read as local
  // time, which matches the local dates that `openingStatus` builds.
  return new Date(`2024-01-0${date}T${clock}:00`);
};

const answerTo = (hours: string, time: string) => {
  const status = openingStatus(weekOf(hours), at(time));
  if (!status) return 'nothing';
  if (status.isOpen) return `open until ${format(status.closesAt, 'E HH:mm')}`;
  // The weekday alone can't tell today from a week ahead: with hours only on Monday, "closed until
  // Mon 08:00" on Monday at 21:00 means the 8th.
  return `closed until ${format(status.opensAt, 'E HH:mm')}`;
};

// The rows cover the edges of the comparison. A closing time earlier than the opening one, such as
// 00:00 after 08:00, belongs to the next day. On Tuesday at 01:00, Monday's 18:00-02:00 still
// counts. Equal times make an empty span, so the place never opens then, yet 08:00 is still given
// as the next opening.
test.each([
  ['within the hours', 'Mon 08:00-20:00', 'Mon 10:00', 'open until Mon 20:00'],
  ['twelve-hour times', 'Mon 8:00 AM-8:30 PM', 'Mon 10:00', 'open until Mon 20:30'],
  ['before opening', 'Mon 08:00-20:00', 'Mon 06:00', 'closed until Mon 08:00'],
  ['after closing', 'Mon 08:00-20:00, Tue 08:30-20:00', 'Mon 21:00', 'closed until Tue 08:30'],
  ['at the closing minute', 'Mon 08:00-20:00, Tue 08:30-20:00', 'Mon 20:00', 'closed until Tue 08:30'],
  [
    'after closing, the next day closed',
    'Fri 08:00-20:00, Mon 09:00-20:00',
    'Fri 21:00',
    'closed until Mon 09:00',
  ],
  ['open on one day a week', 'Mon 08:00-20:00', 'Mon 21:00', 'closed until Mon 08:00'],
  ['a closed day', 'Tue 08:00-20:00', 'Mon 10:00', 'closed until Tue 08:00'],
  ['no hours on any day', '', 'Mon 10:00', 'nothing'],
  ['closing after midnight, in the evening', 'Mon 18:00-02:00', 'Mon 23:00', 'open until Tue 02:00'],
  ['closing after midnight, in the morning', 'Mon 18:00-02:00', 'Mon 10:00', 'closed until Mon 18:00'],
  ["yesterday's late hours", 'Mon 18:00-02:00, Tue 18:00-02:00', 'Tue 01:00', 'open until Tue 02:00'],
  ["yesterday's late hours, today closed", 'Sat 18:00-02:00', 'Sun 01:00', 'open until Sun 02:00'],
  ["yesterday's late hours over, today closed", 'Sat 18:00-02:00', 'Sun 03:00', 'closed until Sat 18:00'],
  ['closing at midnight', 'Mon 08:00-00:00', 'Mon 23:59', 'open until Tue 00:00'],
  ['equal times, before them', 'Mon 08:00-08:00, Tue 09:00-20:00', 'Mon 07:00', 'closed until Mon 08:00'],
  ['equal times, after them', 'Mon 08:00-08:00, Tue 09:00-20:00', 'Mon 10:00', 'closed until Tue 09:00'],
])('%s (%s), on %s: %s', (_name, hours, time, answer) => {
  expect(answerTo(hours, time)).toBe(answer);
});
