import { dateFormats, formatWallTime, getOSTimeZone } from '../../../formats';
import type { Department } from '../records/Appointment';

type HoursOfOperation = Partial<NonNullable<Department['hoursOfOperation']>>;

const weekDays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];
const MINUTES_IN_A_DAY = 24 * 60;

export const getValidEntriesFromHoursOfOperationObject = (hours?: HoursOfOperation | null) =>
  hours ? Object.entries(hours).filter(([day]) => weekDays.includes(day)) : null;

const getTodaysTimeBlock = (hours: HoursOfOperation | null | undefined, dayName: string) => ({
  timeBlock: hours?.[dayName as keyof HoursOfOperation],
});

/** "8:30AM" in minutes since midnight. */
const minutesOf = (time = '') => {
  const [, hour, minute, half] = time.trim().match(/^(\d{1,2}):(\d{2}) ?([AP])M$/i) ?? [];
  return hour ? (Number(hour) % 12) * 60 + Number(minute) + (half.toUpperCase() === 'P' ? 12 * 60 : 0) : null;
};

/** "8:30 AM", and "5 PM" on the hour. */
const textOf = (minutes: number | null) => {
  if (minutes === null) return '';
  const [hour, minute] = [Math.floor(minutes / 60), minutes % 60];
  const time = [((hour + 11) % 12) + 1, minute && String(minute).padStart(2, '0')].filter(Boolean).join(':');
  return `${time} ${hour < 12 ? 'AM' : 'PM'}`;
};

const timesOf = (timeBlock?: string | null) => {
  const [opening, closing] = (timeBlock ?? '').split('-');
  return { opensAt: minutesOf(opening), closesAt: minutesOf(closing) };
};

const getOpenCloseTimesForLocation = (timeBlock?: string | null) => {
  if (timeBlock?.toLowerCase() === 'closed') {
    return { openTimeInText: 'Closed', closeTimeInText: 'Closed' };
  }
  const { opensAt, closesAt } = timesOf(timeBlock);
  return { openTimeInText: textOf(opensAt), closeTimeInText: textOf(closesAt) };
};

/** Whether a day's hours include that minute; hours that end before they start run past midnight. */
const runsAt = (timeBlock: string | null | undefined, minute: number) => {
  const { opensAt, closesAt } = timesOf(timeBlock);
  if (opensAt === null || closesAt === null) return false;
  const end = closesAt > opensAt ? closesAt : closesAt + MINUTES_IN_A_DAY;
  return opensAt < minute && minute < end;
};

/** Today's hours of a department in its own time zone, or in the device's if that is unknown. */
export const useDepartmentHours = (hours?: HoursOfOperation | null, zone?: string | null) => {
  const now = new Date();
  const timeZone = zone || getOSTimeZone();
  const dayName = formatWallTime(now, timeZone, dateFormats.shortDayName)?.toLowerCase() ?? '';
  const dayBefore = weekDays[(weekDays.indexOf(dayName) + 6) % 7];
  const [hour, minute, second] = (formatWallTime(now, timeZone, 'H:m:s') ?? '').split(':').map(Number);
  const minuteOfDay = hour * 60 + minute + second / 60;

  const { timeBlock: today } = getTodaysTimeBlock(hours, dayName);
  const { timeBlock: yesterday } = getTodaysTimeBlock(hours, dayBefore);
  const runsSinceYesterday = runsAt(yesterday, minuteOfDay + MINUTES_IN_A_DAY);
  const { openTimeInText, closeTimeInText } = getOpenCloseTimesForLocation(
    runsSinceYesterday ? yesterday : today,
  );
  return {
    isOpen: runsSinceYesterday || runsAt(today, minuteOfDay),
    closesAt: openTimeInText && closeTimeInText,
    dayName,
  };
};
