/*
 * Queries the pharmacy list for the given variables, but only if the caller passes false for skip.
 */
import { useGraphQLQuery } from '../../../queries';
import type { GetPharmacyListQueryVariables } from '../../../queries/serviceLayer.generated';
import { GET_PHARMACIES_LIST } from '../records/pharmacy.serviceLayer';

export const usePharmacySearch = (variables: GetPharmacyListQueryVariables, skip = true) =>
  useGraphQLQuery(GET_PHARMACIES_LIST, { variables, skip });
