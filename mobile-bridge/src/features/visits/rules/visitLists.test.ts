import type { ListedAppointment } from '../records/Appointment';
import {
  filterDashboardUpcomingAppointments,
  getGroupedAppointmentsData,
  getSortedYears,
  type YearMap,
} from './visitLists';

const visit = (startDateTime: string, more: Partial<ListedAppointment> = {}) =>
  ({
    startDateTime,
    timezoneIana: 'America/New_York',
    appointmentStatus: 'FUTURE',
    ...more,
  }) as ListedAppointment;

/** The years in display order, each with its visits. */
const outline = (years: YearMap<ListedAppointment> | null) =>
  getSortedYears(years).map(year => [
    year,
    ...(years?.[year] ?? []).map(({ startDateTime }) => startDateTime),
  ]);

beforeEach(() => jest.useFakeTimers({ now: new Date('2025-03-05T10:01-05:00') }));
afterEach(() => jest.useRealTimers());

test('a visit moves to the past tab two hours after its start, and visits sort by time, not by date string', () => {
  const answer = [
    '2025-03-05T08:00:00-05:00',
    '2025-03-05T08:02:00-05:00',
    '2025-03-07T09:30:00-08:00',
    '2025-03-07T10:00:00-05:00',
    '2023-12-31T23:30:00-05:00',
    '2024-01-02T09:00:00-05:00',
    '2023-06-01T09:00:00-04:00',
  ].map(start => visit(start));
  const past = getGroupedAppointmentsData(answer, 'past');
  const upcoming = getGroupedAppointmentsData(answer, 'upcoming');

  expect(outline(past.groupedAppointments)).toEqual([
    [2023, '2023-12-31T23:30:00-05:00', '2023-06-01T09:00:00-04:00'],
    [2024, '2024-01-02T09:00:00-05:00'],
    [2025, '2025-03-05T08:00:00-05:00'],
  ]);
  expect(outline(upcoming.groupedAppointments)).toEqual([
    [2025, '2025-03-05T08:02:00-05:00', '2025-03-07T10:00:00-05:00', '2025-03-07T09:30:00-08:00'],
  ]);
  expect(past.appointmentsLength).toBe(7);
});

test('a tab without visits has no year sections', () => {
  expect(getGroupedAppointmentsData([visit('2025-04-01T08:00:00-04:00')], 'past')).toEqual({
    groupedAppointments: null,
    appointmentsLength: 1,
  });
  expect(getGroupedAppointmentsData(null, 'past')).toEqual({
    groupedAppointments: null,
    appointmentsLength: 0,
  });
});

const cancelled = { appointmentStatus: 'CANCELLED' } as const;

test.each([
  ['nothing', [], []],
  [
    'the day of the soonest visit',
    [visit('2025-03-06T15:00-05:00'), visit('2025-03-07T10:00-05:00'), visit('2025-03-06T09:00-05:00')],
    ['2025-03-06T09:00-05:00', '2025-03-06T15:00-05:00'],
  ],
  [
    'the next day once the only visit of a day is cancelled',
    [visit('2025-03-06T09:00-05:00', cancelled), visit('2025-03-07T10:00-05:00')],
    ['2025-03-07T10:00-05:00'],
  ],
  [
    'no visit that began more than two hours ago',
    [visit('2025-03-05T08:00-05:00'), visit('2025-03-05T16:00-05:00')],
    ['2025-03-05T16:00-05:00'],
  ],
  [
    'the day by the clocks where the visits take place',
    [visit('2025-03-06T23:30-05:00'), visit('2025-03-07T00:30-05:00')],
    ['2025-03-06T23:30-05:00'],
  ],
])('home shows %s', (_, answer, expected) => {
  const shown = filterDashboardUpcomingAppointments(answer);
  expect(shown.map(({ startDateTime }) => startDateTime)).toEqual(expected);
});
