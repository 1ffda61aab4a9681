/*
 * Runs the insurance query and unwraps the policy list; `errors` holds the GraphQL errors taken
 * from `error`, and is undefined without one.
 */
import { useGraphQLQuery } from '../../queries';
import { graphQLErrorsOf } from '../../queries/errorCode';
import { insuranceQuery } from './insurance.serviceLayer';

/** All of the patient's policies, including cancelled ones. */
export const useInsurance = () => {
  const { data, loading, error, refetch } = useGraphQLQuery(insuranceQuery);
  return {
    data: data?.patient?.insurances,
    loading,
    error,
    errors: error && graphQLErrorsOf(error),
    refetch,
  };
};
