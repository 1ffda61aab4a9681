import { useGraphQLQuery } from '../../../queries';
import { failureOf } from '../../../queries/errorCode';
import { defaultPharmacyQuery } from './pharmacy.serviceLayer';

/** `data` is null for a patient who hasn't chosen a pharmacy, and undefined until there is a response. */
export const useDefaultPharmacy = (enabled = true) => {
  const { data, loading, error, refetch } = useGraphQLQuery(defaultPharmacyQuery, { skip: !enabled });
  return {
    data: data?.patient?.defaultPharmacy,
    loading,
    error: failureOf(error, 'defaultPharmacy'),
    refetch,
  };
};
