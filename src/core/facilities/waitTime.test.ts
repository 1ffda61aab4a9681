/*
 * Checks the wait labels at the limits of their ranges, which needs the translations loaded, and
 * the opening state around midnight, which needs a fixed clock.
 */
import { initI18next } from '#/translation/initI18next';
import { getEstimatedWaitTime, isFacilityOpen } from './waitTime';

beforeAll(() => void initI18next());
afterEach(() => jest.useRealTimers());

// 1000 seconds are 16.7 minutes, rounded to 17.
it.each([
  [0, undefined],
  [299, '< 5 min'],
  [300, '5 min'],
  [1000, '17 min'],
  [2700, '45 min'],
  [2701, '> 45 min'],
])('labels a wait of %d seconds %p', (seconds, label) => {
  expect(getEstimatedWaitTime(seconds)).toBe(label);
});

it.each([
  ['09:59', false],
  ['23:00', true],
  ['01:59', true],
  ['02:01', false],
])('at %s, a centre with hours from 10:00 to 02:00 is open: %p', (time, isOpen) => {
  jest.useFakeTimers({ now: new Date(`2025-03-05T${time}`) });
  // All seven days are alike, so 01:59 is open through the hours of the day before.
  const week = Array(7).fill({ dayOfWeek: '', openingTime: '10:00', closingTime: '02:00' });
  expect(isFacilityOpen(week)).toBe(isOpen);
});
