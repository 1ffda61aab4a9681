import { AppointmentStatus } from '../../../schema/enumerations';
import type { ListedAppointment, VisitTimeFrame } from '../records/Appointment';
import { dayAtVisit, getCurrentTimeWindowAfterStartDate, type Timed } from './visitTimes';

const startOf = ({ startDateTime }: Timed) => new Date(startDateTime);

/** A visit stays among the upcoming ones for two hours after its start. */
const pastVsUpcomingAppointmentsFilter = <Visit extends Timed>(
  appointments: Visit[],
  type: VisitTimeFrame,
) => {
  const now = new Date();
  const isPast = (visit: Visit) => getCurrentTimeWindowAfterStartDate(startOf(visit)) < now;
  return appointments.filter(visit => isPast(visit) === (type === 'past'));
};

/** Upcoming visits soonest first, past ones newest first. */
const sortAppointments = <Visit extends Timed>(appointments: Visit[], type: VisitTimeFrame) => {
  const soonestFirst = [...appointments].sort(
    (one, other) => startOf(one).getTime() - startOf(other).getTime(),
  );
  return type === 'past' ? soonestFirst.reverse() : soonestFirst;
};

/** The year in the visit's time zone. */
const getAppointmentYear = (appointment: Timed) =>
  Number(
    dayAtVisit(appointment, appointment.startDateTime)?.slice(0, 4) ?? startOf(appointment).getFullYear(),
  );

export type YearMap<Visit> = Record<number, Visit[]>;

const groupAppointments = <Visit extends Timed>(
  appointments: Visit[],
  type: VisitTimeFrame,
): YearMap<Visit> | null => {
  const shown = sortAppointments(pastVsUpcomingAppointmentsFilter(appointments, type), type);
  if (!shown.length) return null;
  const years: YearMap<Visit> = {};
  for (const visit of shown) {
    const year = getAppointmentYear(visit);
    years[year] = [...(years[year] ?? []), visit];
  }
  return years;
};

/** The length is that of the whole response, which tells whether the service truncated it. */
export const getGroupedAppointmentsData = <Visit extends Timed>(
  appointments: Visit[] | null | undefined,
  type: VisitTimeFrame,
) => ({
  groupedAppointments: appointments ? groupAppointments(appointments, type) : null,
  appointmentsLength: appointments?.length ?? 0,
});

export const getSortedYears = (years?: YearMap<unknown> | null) =>
  Object.keys(years ?? {})
    .sort()
    .map(Number);

/** All visits on the day of the soonest one. */
export const filterDashboardUpcomingAppointments = (appointments: ListedAppointment[]) => {
  const planned = appointments.filter(
    ({ appointmentStatus }) => appointmentStatus !== AppointmentStatus.CANCELLED,
  );
  const upcoming = sortAppointments(pastVsUpcomingAppointmentsFilter(planned, 'upcoming'), 'upcoming');
  const dayOf = (visit: ListedAppointment) => dayAtVisit(visit, visit.startDateTime);
  return upcoming.filter(visit => dayOf(visit) === dayOf(upcoming[0]));
};
