/*
 * Checks the edge of the cancellation window, the statuses that close it, and the types that need
 * a call.
 */
import { isAppointmentCancellable, isCancelWindowOpen } from './cancellationRules';

const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();

test.each([
  ['FUTURE', 15 * 60, true],
  ['FUTURE', 15 * 60 - 1, false],
  ['CHECKED_IN', 7200, false],
  ['OPEN', 7200, false],
] as const)('%s, %d seconds ahead: open %s', (appointmentStatus, seconds, expected) => {
  // Freezing the clock makes the helper and the rule read the same instant; otherwise the exact
  // 15-minute case could fall just short.
  jest.useFakeTimers({ now: new Date('2026-03-05T08:00Z') });
  expect(isCancelWindowOpen({ appointmentStatus, startDateTime: inSeconds(seconds) })).toBe(expected);
  jest.useRealTimers();
});

test.each([
  [42, false],
  [4256, false],
  [82, true],
  [null, true],
])('type %s can be cancelled in the app: %s', (appointmentTypeId, expected) => {
  expect(isAppointmentCancellable({ appointmentTypeId })).toBe(expected);
});
