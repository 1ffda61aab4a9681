import { useGraphQLQuery } from '../../../queries';
import type { GetVisitListQueryVariables } from '../../../queries/serviceLayer.generated';
import { APPOINTMENTS_LIMIT } from './Appointment';
import { appointmentsQuery } from './appointments.serviceLayer';

type AppointmentsOptions = Omit<GetVisitListQueryVariables, 'limit' | 'cacheRefresh'> & {
  sortOrder?: 'asc' | 'desc';
};

/** The patient's visits. The service refreshes upcoming ones and serves past ones from its cache. */
export const useAppointments = (options: AppointmentsOptions) => {
  const result = useGraphQLQuery(appointmentsQuery, {
    variables: { ...options, limit: APPOINTMENTS_LIMIT, cacheRefresh: !options.showPast },
    // A cached empty list may be stale: the screens say "no visits" only after the service has responded.
    notifyOnNetworkStatusChange: true,
  });
  return {
    ...result,
    data: result.data?.patient?.appointments ?? null,
  };
};
