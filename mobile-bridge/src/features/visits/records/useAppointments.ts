import { useGraphQLQuery } from '../../../queries';
import type { GetVisitListQueryVariables } from '../../../queries/serviceLayer.generated';
import { APPOINTMENTS_LIMIT } from './Appointment';
import { appointmentsQuery } from './appointments.serviceLayer';

type AppointmentsOptions = Omit<GetVisitListQueryVariables, 'limit' | 'cacheRefresh'> & {
  sortOrder?: 'asc' | 'desc';
};

/** The patient's visits. The service looks again for those ahead; of earlier ones it gives what it holds. */
export const useAppointments = (options: AppointmentsOptions) => {
  const result = useGraphQLQuery(appointmentsQuery, {
    variables: { ...options, limit: APPOINTMENTS_LIMIT, cacheRefresh: !options.showPast },
    // That there are no visits may be out of date: the screens say it once the service has answered.
    notifyOnNetworkStatusChange: true,
    staysOpen: true,
  });
  return {
    ...result,
    data: result.data?.patient?.appointments ?? null,
  };
};
