/*
 * Queries the patient's immunizations and unwraps the list, so that screens needn't know the shape
 * of the response.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useGraphQLQuery } from '../../queries';
import type {
  GetImmunizationsQuery,
  GetImmunizationsQueryVariables,
} from '../../queries/serviceLayer.generated';

export const immunizationQuery: TypedDocumentNode<GetImmunizationsQuery, GetImmunizationsQueryVariables> =
  gql`
  query GET_IMMUNIZATIONS {
    patient {
      immunizations {
        id
        administeredDate
        route
        units
        expirationDate
        lotNumber
        manufacturer
        name
        quantity
        site
      }
    }
  }
`;

export type Vaccine = NonNullable<NonNullable<GetImmunizationsQuery['patient']>['immunizations']>[number];

/**
 * `data` is undefined until an answer with a patient is there, and is passed on unfiltered;
 * leaving out nameless entries is up to the caller.
 */
export const useImmunizations = () => {
  const { data, loading, error } = useGraphQLQuery(immunizationQuery);
  return { data: data?.patient?.immunizations, loading, error };
};
