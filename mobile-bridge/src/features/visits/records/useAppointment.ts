import { useGraphQLQuery } from '../../../queries';
import type { GetVisitDetailQueryVariables } from '../../../queries/serviceLayer.generated';
import { appointmentQuery } from './appointments.serviceLayer';

/** Queries one visit for the detail screen. */
export const useAppointment = (variables: GetVisitDetailQueryVariables) => {
  const result = useGraphQLQuery(appointmentQuery, { variables });
  return {
    ...result,
    data: result.data?.patient?.appointment ?? null,
  };
};
