import type { VisitTimeFrame } from '../records/Appointment';
import { useAppointments } from '../records/useAppointments';
import { getGroupedAppointmentsData } from '../rules/visitLists';

/** One tab's visits by year. If the service truncates the list, it drops those farthest from today. */
export const useGroupedAppointments = ({ type }: { type: VisitTimeFrame }) => {
  const isPast = type === 'past';
  const { data, refetch, error, loading } = useAppointments({
    showCancelled: false,
    showPast: isPast,
    sortOrder: isPast ? 'desc' : 'asc',
  });
  const { groupedAppointments, appointmentsLength } = getGroupedAppointmentsData(data, type);
  return { refetch, error, loading, data: groupedAppointments, appointmentsLength };
};
