/*
 * Holds two independent rules: whether a visit's status and start time still allow cancelling, and
 * whether its type does.
 */
import { differenceInMinutes } from 'date-fns';
import { AppointmentStatus } from '../../../schema/enumerations';
import type { Appointment } from '../records/Appointment';

const MINUTES_AHEAD = 15;

/** The appointment types that Kestrel's patients must cancel by phone. */
const cancelledByPhone = new Set([
  42, 43, 44, 45, 46, 49, 50, 51, 132, 314, 321, 470, 471, 724, 725, 727, 1061, 2963, 2964, 2965, 2966, 3023,
  3043, 3243, 3283, 3284, 3285, 3689, 3690, 3691, 3692, 3693, 3694, 3696, 3698, 3703, 3704, 3708, 3709, 3711,
  3773, 3809, 4049, 4090, 4091, 4129, 4236, 4239, 4256,
]);

/**
 * Minutes are cut to whole numbers, so 899 seconds count as 14 and close the window, while 900
 * give 15 and keep it open. An unreadable start gives NaN, which also closes it.
 */
export const isCancelWindowOpen = ({
  appointmentStatus,
  startDateTime,
}: Pick<Appointment, 'appointmentStatus' | 'startDateTime'>) =>
  appointmentStatus === AppointmentStatus.FUTURE &&
  differenceInMinutes(new Date(startDateTime), new Date()) >= MINUTES_AHEAD;

/**
 * An unknown type counts as cancellable.
 */
export const isAppointmentCancellable = ({ appointmentTypeId }: Pick<Appointment, 'appointmentTypeId'>) =>
  !(appointmentTypeId && cancelledByPhone.has(appointmentTypeId));
