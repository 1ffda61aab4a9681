import { useGraphQLQuery } from '../../../queries';
import type { GetVisitDetailQueryVariables } from '../../../queries/serviceLayer.generated';
import { appointmentQuery } from './appointments.serviceLayer';

/** Patients fill in a visit's forms elsewhere too, and can join the video only once that is known here. */
const ONE_MINUTE = 60_000;

/** Queries one visit for the detail screen. */
export const useAppointment = (variables: GetVisitDetailQueryVariables) => {
  const result = useGraphQLQuery(appointmentQuery, { variables, cacheTTL: ONE_MINUTE });
  return {
    ...result,
    data: result.data?.patient?.appointment ?? null,
  };
};
