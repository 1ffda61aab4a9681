import { appointmentResponseFactory, formatAppointmentDate, nextSlots, type OpenSlot } from './slots';

afterEach(() => jest.useRealTimers());

const now = (moment: string) => jest.useFakeTimers({ now: new Date(moment) });

/** Times are New York local time, as "07/03/2026 14:30". */
const offered = (open: string[], waitTimeMinutes: number) => {
  const slots = open.map(text => {
    const [date, starttime] = text.split(' ');
    return appointmentResponseFactory({ date, starttime } as OpenSlot, { waitTimeMinutes });
  });
  return nextSlots(slots).map(({ date, displayStartTime }) => `${date} ${displayStartTime}`);
};

const TWO_PM = '2026-07-03T14:00-04:00';
const evening = ['17', '18', '19'].flatMap(hour =>
  ['00', '15', '30', '45'].map(minutes => `07/03/2026 ${hour}:${minutes}`),
);

test.each([
  ['no wait', TWO_PM, 0, ['07/03/2026 14:30', '07/03/2026 14:31'], ['07/03/2026 2:31 PM']],
  ['a short wait', TWO_PM, 10, ['07/03/2026 14:30', '07/03/2026 14:31'], ['07/03/2026 2:31 PM']],
  ['a long wait', TWO_PM, 30, ['07/03/2026 14:45', '07/03/2026 14:46'], ['07/03/2026 2:46 PM']],
  ['all of today too soon', TWO_PM, 0, ['07/03/2026 14:15', '07/04/2026 09:00'], ['07/04/2026 9:00 AM']],
  [
    'later days, and several providers at one time',
    TWO_PM,
    0,
    ['07/04/2026 08:00', '07/03/2026 16:00', '07/03/2026 15:00', '07/03/2026 16:00'],
    ['07/03/2026 4:00 PM', '07/03/2026 3:00 PM'],
  ],
  // The clocks go forward at two, so that ten past three is 25 minutes away.
  ['the change to summer time', '2027-03-14T01:45-05:00', 0, ['03/14/2027 03:10'], []],
])('the slots that are offered with %s', (_, moment, wait, open, expected) => {
  now(moment);
  expect(offered(open, wait)).toEqual(expected);
});

test('returns only the first nine slots', () => {
  now(TWO_PM);
  expect([offered(evening, 0).length, offered(evening, 0).at(-1)]).toEqual([9, '07/03/2026 7:00 PM']);
});

test('a date is formatted relative to today', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 30) });
  expect(['12/31/2026', '01/01/2027', '01/02/2027', 'soon'].map(formatAppointmentDate)).toEqual([
    'Today, Dec 31',
    'Tomorrow, Jan 1',
    'Jan 2',
    'soon',
  ]);
});
