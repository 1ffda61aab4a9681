import { useGraphQLQuery } from '../../queries/useGraphQLQuery';
import { preferredPharmacyQuery } from './medications.serviceLayer';

export const usePreferredPharmacy = (enabled = true) => {
  const { data, loading, error, refetch } = useGraphQLQuery(preferredPharmacyQuery, { skip: !enabled });
  return { data: data?.patient?.preferredPharmacies?.[0], loading, error, refetch };
};
