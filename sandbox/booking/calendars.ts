import { type Department, departmentWithId } from '../visits/departments';
import { type Provider, providerWithId } from '../visits/providers';

/** When one provider sees patients at one department, week after week. */
export interface Calendar {
  calendarId: string;
  provider: Provider;
  department: Department;
  /** The first three letters of a `DayOfWeek`: "MON". */
  weekdays: string[];
  /** In the department's time zone: "09:30". */
  startTimes: string[];
  /** The provider is booked out for this many months from today. */
  bookedOutMonths: number;
}

const calendar = (
  providerId: number,
  departmentId: number,
  weekdays: string,
  startTimes: string,
  bookedOutMonths = 0,
): Calendar => ({
  calendarId: `${providerId}-${departmentId}`,
  provider: providerWithId(providerId)!,
  department: departmentWithId(departmentId)!,
  weekdays: weekdays.split(' '),
  startTimes: startTimes.split(' '),
  bookedOutMonths,
});

const own = calendar(11, 101, 'MON WED FRI', '09:00 10:30 11:30 14:00 16:30');
const bookedOut = calendar(15, 101, 'TUE THU', '09:30 13:00 15:30', 6);
const others = [
  calendar(12, 102, 'TUE THU', '07:00 08:30 12:00 17:00'),
  calendar(13, 101, 'MON THU SAT', '09:00 09:30 10:00 11:00 11:30 12:00'),
  calendar(16, 101, 'TUE FRI', '08:30 13:30 15:00 17:00'),
  calendar(16, 102, 'WED', '07:30 10:00 17:30'),
  calendar(17, 102, 'MON WED', '13:00 14:30 16:00 17:30'),
  calendar(18, 103, 'MON TUE THU', '08:00 11:00 15:00 18:30 19:30'),
  calendar(19, 103, 'WED FRI SAT', '09:00 10:30 12:30 14:00'),
  calendar(20, 301, 'MON WED FRI', '07:30 12:00 16:30 18:00'),
];

export const calendars = [own, bookedOut, ...others];

/** The calendars that a questionnaire can result in. */
export const calendarIds = {
  ownProvider: [own.calendarId],
  /** Has no open slot in a search that starts today. */
  bookedOutOwnProvider: [bookedOut.calendarId],
  /** In Arizona and in New York. */
  otherProviders: others.map(({ calendarId }) => calendarId),
};
