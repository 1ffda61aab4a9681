/*
 * Computes a calendar's appointment slots from its weekdays, start times and time zone, and stores
 * none of them. A lookup by ID therefore builds the slots of the day written in that ID again and
 * searches them. Days travel as strings, and a time becomes an instant only when it is joined with
 * the department's zone.
 */
import { addDays, addMinutes, addMonths, format, parseISO } from 'date-fns';
import { formatInTimeZone, fromZonedTime } from 'date-fns-tz';
import { type Calendar, calendars } from './calendars';

const DURATION = 30;
const OFFICE_VISIT = '82';

// Days are strings such as "2026-03-05", so that they compare chronologically.
const toDay = (date: Date) => format(date, 'yyyy-MM-dd');
export const daysAfter = (day: string, days: number) => toDay(addDays(parseISO(day), days));
export const monthsAfter = (day: string, months: number) => toDay(addMonths(parseISO(day), months));
export const weekdayOf = (day: string) => format(parseISO(day), 'EEEE').toUpperCase();
/**
 * Near midnight the department's day can differ from the server's, so the zone decides.
 */
export const todayAt = ({ department }: Calendar) =>
  formatInTimeZone(new Date(), department.timezoneIana, 'yyyy-MM-dd');

const slotAt = (calendar: Calendar, date: string, time: string) => {
  const zone = calendar.department.timezoneIana;
  // The time is read in the department's zone: 2026-03-05 at 09:00 in America/Phoenix is 16:00
  // UTC, and the slot ends at 16:30 UTC.
  const start = fromZonedTime(`${date}T${time}`, zone);
  const end = addMinutes(start, DURATION);
  return {
    availabilityId: `${calendar.calendarId}_${date}_${time}`,
    appointmentTypeId: OFFICE_VISIT,
    calendarId: calendar.calendarId,
    calendar,
    date,
    startTime: `${time}:00`,
    endTime: formatInTimeZone(end, zone, 'HH:mm:ss'),
    startAtUtc: start.toISOString(),
    endAtUtc: end.toISOString(),
  };
};

export type Slot = ReturnType<typeof slotAt>;

/** The calendar's slots of that day that haven't begun yet, taken or not. */
export const slotsOn = (calendar: Calendar, date: string): Slot[] => {
  if (!calendar.weekdays.includes(weekdayOf(date).slice(0, 3))) return [];
  // With 2 booked-out months and today 2026-03-05, days before 2026-05-05 have no slots.
  if (date < monthsAfter(todayAt(calendar), calendar.bookedOutMonths)) return [];
  return calendar.startTimes
    .map(time => slotAt(calendar, date, time))
    .filter(({ startAtUtc }) => Date.parse(startAtUtc) > Date.now());
};

export const slotWithId = (availabilityId: string) => {
  // The greedy first group allows underscores in the calendar ID. An ID that doesn't match finds
  // no calendar, which gives undefined.
  const [, calendarId, date] = availabilityId.match(/^(.+)_(\d{4}-\d\d-\d\d)_/) ?? [];
  const calendar = calendars.find(calendar => calendar.calendarId === calendarId);
  return calendar && slotsOn(calendar, date).find(slot => slot.availabilityId === availabilityId);
};
