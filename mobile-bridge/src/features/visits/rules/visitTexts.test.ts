/*
 * Checks the visit date texts and provider names against tables of inputs and expected texts. The
 * date tests replace the phone's time zone through one shared spy, because the card text depends
 * on it as well as on the visit's own zone. Each date test sets the spy before it formats
 * anything, so no case relies on the zone left by an earlier one.
 */
import * as dates from '../../../formats/dates';
import { formatUpcomingVisitCardDate, formatVisitDate, getProviderName } from './visitTexts';

const phoneZone = jest.spyOn(dates, 'getOSTimeZone');

test.each([
  ['2024-03-05T15:30:00-05:00', 'America/New_York', 'Tue, Mar 5, 3:30 PM EST', 'Tue, March 5, 3:30 pm'],
  // The clocks go forward in the night to the 10th.
  ['2024-03-10T06:59:00Z', 'America/New_York', 'Sun, Mar 10, 1:59 AM EST', 'Sun, March 10, 1:59 am'],
  ['2024-03-10T07:00:00Z', 'America/New_York', 'Sun, Mar 10, 3:00 AM EDT', 'Sun, March 10, 3:00 am'],
  ['2024-03-10T07:00:00Z', 'America/Phoenix', 'Sun, Mar 10, 12:00 AM MST', 'Sun, March 10, 12:00 am'],
  ['2024-03-05T15:30:00Z', null, 'Tue, Mar 5, 3:30 PM UTC', 'Tue, March 5, 3:30 pm'],
  ['soon', 'America/New_York', null, null],
  ['2024-03-05T15:30:00Z', 'Mars/Olympus', null, null],
])('%s in %s is formatted as "%s"', (date, zone, row, card) => {
  // With the phone in the visit's own zone both wall times agree, so the expected card texts carry
  // no zone name, while the row texts still do.
  phoneZone.mockReturnValue(zone ?? 'UTC');
  expect(formatVisitDate(date, zone, 'upcoming')).toBe(row);
  expect(formatUpcomingVisitCardDate(date, zone, 'upcomingCard')).toBe(card);
});

// In January 16:00 UTC is 9:00 in Phoenix but 8:00 in Los Angeles, so the card adds MST. In July
// both clocks read 9:00 and the zone is left out.
test.each([
  ['2024-03-05T14:00:00Z', 'America/New_York', 'Tue, March 5, 9:00 am EST'],
  // Phoenix has no daylight saving time, so it matches Los Angeles for part of the year.
  ['2024-01-09T16:00:00Z', 'America/Phoenix', 'Tue, January 9, 9:00 am MST'],
  ['2024-07-09T16:00:00Z', 'America/Phoenix', 'Tue, July 9, 9:00 am'],
])('on a phone in Los Angeles, the card of %s in %s reads "%s"', (date, zone, card) => {
  phoneZone.mockReturnValue('America/Los_Angeles');
  expect(formatUpcomingVisitCardDate(date, zone, 'upcomingCard')).toBe(card);
});

test.each([
  [undefined, null],
  [['Ada', 'Lovelace', 'Dr. Lovelace', 'Cardiology'], 'Dr. Lovelace'],
  [['Ada', 'Lovelace', '', 'Cardiology'], 'Ada Lovelace, Cardiology'],
  [['Ada', 'Lovelace', null, null], 'Ada Lovelace'],
  [['Ada', null, '', 'Cardiology'], 'Cardiology'],
  [['Ada', null, null, null], null],
])('%j is called %s', (names, expected) => {
  // These defaults replace only undefined, so a null or an empty string in a row reaches the
  // function unchanged.
  const [firstName = null, lastName = null, displayName = null, specialty = null] = names ?? [];
  expect(getProviderName(names && { firstName, lastName, displayName, specialty })).toBe(expected);
});
