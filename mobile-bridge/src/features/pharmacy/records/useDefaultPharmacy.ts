import type { ErrorLike } from '@apollo/client';
import { useGraphQLQuery } from '../../../queries';
import { graphQLErrorsOf } from '../../../queries/errorCode';
import { defaultPharmacyQuery } from './pharmacy.serviceLayer';

/** A 404 for the pharmacy itself isn't a failure: the patient hasn't chosen one. */
const hasNone = (error?: ErrorLike) => {
  const errors = error ? graphQLErrorsOf(error) : [];
  return (
    errors.length > 0 &&
    errors.every(
      ({ path, extensions }) =>
        path?.join('.') === 'patient.defaultPharmacy' && Number(extensions?.status_code) === 404,
    )
  );
};

/** `data` is null for a patient who hasn't chosen a pharmacy, and undefined until there is a response. */
export const useDefaultPharmacy = (enabled = true) => {
  const { data, loading, error, refetch } = useGraphQLQuery(defaultPharmacyQuery, { skip: !enabled });
  return {
    data: data?.patient?.defaultPharmacy,
    loading,
    error: hasNone(error) ? undefined : error,
    refetch,
  };
};
