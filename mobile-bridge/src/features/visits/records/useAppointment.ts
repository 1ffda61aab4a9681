import { useGraphQLQuery } from '../../../queries';
import type { GetVisitDetailQueryVariables } from '../../../queries/serviceLayer.generated';
import { appointmentQuery } from './appointments.serviceLayer';

/** One visit, with all that its own screen shows. */
export const useAppointment = (variables: GetVisitDetailQueryVariables) => {
  const result = useGraphQLQuery(appointmentQuery, { variables, staysOpen: true });
  return {
    ...result,
    data: result.data?.patient?.appointment ?? null,
  };
};
