import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { isToday } from 'date-fns/isToday';
import { isTomorrow } from 'date-fns/isTomorrow';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { formatInTimeZone, fromZonedTime } from 'date-fns-tz';
import { dateFormats } from '../../formats';

const TIME_ZONE = 'America/New_York';
const DATE_PATTERN = 'MM/dd/yyyy';
const MINUTE = 60_000;

/** Minutes added to the centre's wait, and the minimum of the sum. */
const SLOT_DISPLAY_TIME_BUFFER = 15;
const MINIMUM_BUFFER = 30;

const SLOT_LIMIT = 9;

/** An open slot from the care engine: a date ("MM/dd/yyyy") and a time ("HH:mm") in New York time. */
export interface OpenSlot {
  appointmentid: string;
  appointmenttype: string;
  appointmenttypeid: string;
  patientappointmenttypename: string;
  date: string;
  starttime: string;
  duration: string;
  departmentid: string;
  providerid: string;
}

export const appointmentParamsFactory = (departmentId: string | number, appointmentTypeId: number) => {
  const today = new Date();
  return {
    appointmenttypeid: appointmentTypeId,
    bypassscheduletimechecks: false,
    departmentid: departmentId,
    enddate: format(addDays(today, 1), DATE_PATTERN),
    ignoreschedulablepermission: true,
    showfrozenslots: false,
    startdate: format(today, DATE_PATTERN),
  };
};

export const getAppointmentTimestampInDepartmentTimeZone = (
  { date, starttime }: Pick<OpenSlot, 'date' | 'starttime'>,
  { timeZone }: { timeZone: string },
) => {
  const [month, day, year] = date.split('/');
  return fromZonedTime(`${year}-${month}-${day}T${starttime}`, timeZone).getTime();
};

/** How far ahead a slot must be, in milliseconds. */
export const calculateWaitTimeMsBuffer = (waitTimeMinutes: number) =>
  Math.max(MINIMUM_BUFFER, waitTimeMinutes + SLOT_DISPLAY_TIME_BUFFER) * MINUTE;

export const appointmentResponseFactory = (
  slot: OpenSlot,
  { waitTimeMinutes }: { waitTimeMinutes: number },
) => {
  const start = getAppointmentTimestampInDepartmentTimeZone(slot, { timeZone: TIME_ZONE });
  return {
    ...slot,
    appointmentid: Number(slot.appointmentid),
    appointmenttypeid: Number(slot.appointmenttypeid),
    duration: Number(slot.duration),
    departmentid: Number(slot.departmentid),
    providerid: Number(slot.providerid),
    dateTimeParsed: new Date(start),
    displayStartTime: formatInTimeZone(start, TIME_ZONE, dateFormats.timeWithTimezone),
    withinAllowedTimeRange: start > Date.now() + calculateWaitTimeMsBuffer(waitTimeMinutes),
  };
};

export type Slot = ReturnType<typeof appointmentResponseFactory>;

/** The first slots of the earliest day that the patient can still make in time. */
export const nextSlots = (slots: Slot[]) => {
  const inTime = slots.filter(slot => slot.withinAllowedTimeRange);
  const earliest = Math.min(...inTime.map(({ dateTimeParsed }) => dateTimeParsed.getTime()));
  const day = inTime.find(({ dateTimeParsed }) => dateTimeParsed.getTime() === earliest)?.date;
  const ofThatDay = inTime.filter(({ date }) => date === day);
  // Several providers may be free at the same time.
  const isFirstOfItsTime = ({ starttime }: Slot, index: number) =>
    ofThatDay.findIndex(other => other.starttime === starttime) === index;
  return ofThatDay.filter(isFirstOfItsTime).slice(0, SLOT_LIMIT);
};

/** "Today, Mar 5", "Tomorrow, Mar 6", "Mar 7". */
export const formatAppointmentDate = (text: string) => {
  const date = parse(text, DATE_PATTERN, new Date());
  if (!isValid(date)) return text;
  const day = format(date, dateFormats.shortDate);
  if (isToday(date)) return `Today, ${day}`;
  return isTomorrow(date) ? `Tomorrow, ${day}` : day;
};
