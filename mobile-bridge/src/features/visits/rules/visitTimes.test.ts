/*
 * Checks a visit's state flags and the rules for joining a video visit at chosen moments. Most
 * cases freeze the clock first, since the rules read the current time themselves, and the real
 * clock returns after each test. The device's zone is fixed to Phoenix, so results don't depend on
 * the machine that runs them.
 */
import { isVirtualJoinEligible, isWithinVirtualJoinWindow, useAppointmentStates } from './visitTimes';

jest.mock('../../../formats/dates', () => ({
  ...jest.requireActual('../../../formats/dates'),
  getOSTimeZone: () => 'America/Phoenix',
}));

/**
 * Joins the flags that are set into one text, so a case also fails if an unexpected flag is on.
 * The hook can be called outside a component because it uses no React state or effects.
 */
const stateOf = (startDateTime: string, now: string, timezoneIana: string | null = 'America/New_York') => {
  jest.useFakeTimers({ now: new Date(now) });
  const states = useAppointmentStates({
    startDateTime,
    timezoneIana,
    appointmentStatus: 'FUTURE',
    visitType: 'OFFICE',
  });
  const { isUpcoming, isInThePast, isWithinStartTimeWindow } = states;
  return [isUpcoming && 'upcoming', isInThePast && 'past', isWithinStartTimeWindow && 'in window']
    .filter(Boolean)
    .join(', ');
};

afterEach(() => jest.useRealTimers());

// The window closes exactly two hours after the start: 9:59 is inside, 10:00 is not. The visit
// stays upcoming until its own day ends in New York, not in the device's zone.
test.each([
  ['the day before', '2026-03-04T23:59-05:00', 'upcoming'],
  ['that morning', '2026-03-05T00:01-05:00', 'upcoming, in window'],
  ['at its start', '2026-03-05T08:00-05:00', 'upcoming, in window'],
  ['within two hours', '2026-03-05T09:59-05:00', 'upcoming, in window'],
  ['two hours on', '2026-03-05T10:00-05:00', 'upcoming'],
  ['until midnight where it takes place', '2026-03-05T23:59-05:00', 'upcoming'],
  ['after that', '2026-03-06T00:01-05:00', 'past'],
])('a visit at 8 in the morning, %s', (_, now, state) => {
  expect(stateOf('2026-03-05T08:00:00-05:00', now)).toBe(state);
});

test('a visit just before midnight isn’t over after midnight, while it can still be joined', () => {
  expect(stateOf('2026-03-05T23:30:00-05:00', '2026-03-06T00:30-05:00')).toBe('in window');
  expect(stateOf('2026-03-05T23:30:00-05:00', '2026-03-06T01:30-05:00')).toBe('past');
});

// 01:00 UTC on the 6th is 18:00 on the 5th in Phoenix, so at 8:00 on the 5th the visit is today.
// Comparing UTC days would miss that.
test('a visit without a time zone uses the device’s to decide whether it is today', () => {
  expect(stateOf('2026-03-06T01:00:00Z', '2026-03-05T08:00-07:00', null)).toBe('upcoming, in window');
  expect(stateOf('2026-03-06T01:00:00Z', '2026-03-04T23:59-07:00', null)).toBe('upcoming');
});

// Minutes are truncated toward zero: 15.5 minutes ahead counts as 15 and 60.5 minutes past as -60,
// both still inside the limits. The window therefore reaches almost a minute further on each side.
test.each([
  [-16 * 60, false],
  [-15.5 * 60, true],
  [0, true],
  [60.5 * 60, true],
  [61 * 60, false],
])('%d seconds after its start a video visit can be joined: %s', (seconds, expected) => {
  const start = '2026-03-05T08:00:00-05:00';
  jest.useFakeTimers({ now: Date.parse(start) + seconds * 1000 });
  expect(isWithinVirtualJoinWindow(start)).toBe(expected);
});

test.each([
  ['VIRTUAL', 'kestrel', true, true],
  ['VIRTUAL', 'wren', true, false],
  ['VIRTUAL', 'wren', false, true],
  ['OFFICE', 'kestrel', false, false],
] as const)(
  '%s in %s with forms to fill in (%s): joinable %s',
  (visitType, appContext, hasForms, expected) => {
    // Starting right now puts the visit inside the join window, so only its type, the app and the
    // forms decide the result.
    const visit = { visitType, appContext, startDateTime: new Date().toISOString() };
    expect(isVirtualJoinEligible({ ...visit, isOnlineCheckInEligible: hasForms })).toBe(expected);
  },
);
