import { useGraphQLQuery } from '../../../queries';
import type { GetVisitListQueryVariables } from '../../../queries/serviceLayer.generated';
import { APPOINTMENTS_LIMIT } from './Appointment';
import { appointmentsQuery } from './appointments.serviceLayer';
import { useRefetching } from './useRefetching';

type AppointmentsOptions = Omit<GetVisitListQueryVariables, 'limit' | 'cacheRefresh'> & {
  sortOrder?: 'asc' | 'desc';
};

/** The patient's visits. The service looks again for those ahead; of earlier ones it gives what it holds. */
export const useAppointments = (options: AppointmentsOptions) => {
  const result = useGraphQLQuery(appointmentsQuery, {
    variables: { ...options, limit: APPOINTMENTS_LIMIT, cacheRefresh: !options.showPast },
  });
  return {
    ...result,
    data: result.data?.patient?.appointments ?? null,
    ...useRefetching(result.refetch),
  };
};
