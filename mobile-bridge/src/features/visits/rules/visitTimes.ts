import { addHours, differenceInMinutes } from 'date-fns';
import { AppContextType } from '../../../contract';
import { formatWallTime, getOSTimeZone } from '../../../formats';
import { AppointmentStatus, VisitType } from '../../../schema/enumerations';
import {
  type Appointment,
  TIME_IN_HOURS_TO_KEEP_PASSED_APPOINTMENTS_SHOWING_AS_UPCOMING,
} from '../records/Appointment';

export type Timed = Pick<Appointment, 'startDateTime' | 'timezoneIana'>;

/** The calendar day in the visit's time zone. */
export const dayAtVisit = ({ timezoneIana }: Pick<Timed, 'timezoneIana'>, moment: Date | string) =>
  formatWallTime(moment, timezoneIana, 'yyyy-MM-dd');

type OfSomeKind = Pick<Appointment, 'visitType'>;

export const isVideoVisit = ({ visitType }: OfSomeKind) => visitType === VisitType.VIRTUAL;

/** A visit of unknown type counts as being at the department. */
export const isAtDepartment = ({ visitType }: OfSomeKind) =>
  visitType !== VisitType.VIRTUAL && visitType !== VisitType.HOME;

export const getCurrentTimeWindowAfterStartDate = (start: Date) =>
  addHours(start, TIME_IN_HOURS_TO_KEEP_PASSED_APPOINTMENTS_SHOWING_AS_UPCOMING);

/** A visit's state flags right now; all false without a visit. */
export const useAppointmentStates = (
  appointment?: (Timed & OfSomeKind & Pick<Appointment, 'appointmentStatus'>) | null,
) => {
  if (!appointment) {
    return {
      isInOffice: false,
      isCancelled: false,
      isInThePast: false,
      isUpcoming: false,
      isWithinStartTimeWindow: false,
    };
  }
  const now = new Date();
  const start = new Date(appointment.startDateTime);
  // The time zone isn't always known; fall back to the device's.
  const place = { timezoneIana: appointment.timezoneIana || getOSTimeZone() };
  const isToday = dayAtVisit(place, start) === dayAtVisit(place, now);
  const isUpcoming = start > now || isToday;
  const isWithinStartTimeWindow =
    now < getCurrentTimeWindowAfterStartDate(start) && (start <= now || isToday);
  return {
    isInOffice: isAtDepartment(appointment),
    isCancelled: appointment.appointmentStatus === AppointmentStatus.CANCELLED,
    // Just after midnight, yesterday's last visit may still be going on.
    isInThePast: !isUpcoming && !isWithinStartTimeWindow,
    isUpcoming,
    isWithinStartTimeWindow,
  };
};

const JOIN_FROM = 15;
const JOIN_UNTIL = -60;

export const isWithinVirtualJoinWindow = (startDateTime: string) => {
  const minutesAhead = differenceInMinutes(new Date(startDateTime), new Date());
  return minutesAhead >= JOIN_UNTIL && minutesAhead <= JOIN_FROM;
};

/** Wren's patients fill in their forms before they can join. */
export const isVirtualJoinEligible = ({
  isOnlineCheckInEligible,
  visitType,
  startDateTime,
  appContext,
}: {
  isOnlineCheckInEligible: boolean;
  visitType: Appointment['visitType'];
  startDateTime: string;
  appContext: AppContextType;
}) =>
  isVideoVisit({ visitType }) &&
  isWithinVirtualJoinWindow(startDateTime) &&
  (appContext === AppContextType.kestrel || !isOnlineCheckInEligible);
