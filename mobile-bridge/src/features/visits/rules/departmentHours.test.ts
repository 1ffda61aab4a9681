import { useDepartmentHours } from './departmentHours';

const hours = {
  monday: '8:30AM-5:30PM',
  tuesday: '8:00AM-5:00PM',
  wednesday: 'closed',
  thursday: null,
  friday: '6:00PM-2:30AM',
  saturday: '9:00AM',
  sunday: 'Closed',
};

afterEach(() => jest.useRealTimers());

// 1 January 2024 was a Monday.
test.each([
  ['before a half hour', '2024-01-01T08:30', 'closed', '5:30 PM'],
  ['after a half hour', '2024-01-01T08:31', 'open', '5:30 PM'],
  ['in the last minute', '2024-01-01T17:29', 'open', '5:30 PM'],
  ['at the closing time', '2024-01-01T17:30', 'closed', '5:30 PM'],
  ['on the hour', '2024-01-02T12:00', 'open', '5 PM'],
  ['on a closed day', '2024-01-03T12:00', 'closed', 'Closed'],
  ['on a day without hours', '2024-01-04T12:00', 'closed', ''],
  ['late in the evening', '2024-01-05T23:59', 'open', '2:30 AM'],
  ['past midnight', '2024-01-06T02:29', 'open', '2:30 AM'],
  ['after yesterday’s late hours', '2024-01-06T02:30', 'closed', ''],
])('%s (%s) it is %s and closes at "%s"', (_, now, state, closesAt) => {
  jest.useFakeTimers({ now: new Date(`${now}:00-07:00`) });
  const status = useDepartmentHours(hours, 'America/Phoenix');
  expect([status.isOpen ? 'open' : 'closed', status.closesAt]).toEqual([state, closesAt]);
});

test("uses the department's day and hours in another time zone", () => {
  jest.useFakeTimers({ now: new Date('2024-01-02T06:00:00Z') });
  expect(useDepartmentHours(hours, 'America/Phoenix').dayName).toBe('monday');
  expect(useDepartmentHours(hours, 'Asia/Tokyo')).toEqual({
    isOpen: true,
    closesAt: '5 PM',
    dayName: 'tuesday',
  });
  expect(useDepartmentHours(null, 'Asia/Tokyo')).toEqual({ isOpen: false, closesAt: '', dayName: 'tuesday' });
});
