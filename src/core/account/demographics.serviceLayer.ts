/*
 * Defines the query for the patient's demographics and two hooks around it, one for querying on
 * render and one for querying on demand. Both use the same document, so they ask for the same
 * fields.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { useQuery } from '@apollo/client/react';
import { useB2CLazyQuery, useB2CQuery } from '#/core/graphql/b2cHooks';
import type {
  GetPatientDemographicsQuery,
  GetPatientDemographicsQueryVariables,
} from '#/core/graphql/serviceLayer.generated';

/**
 * TypeScript doesn't compare the generated types with the query text, so a change to the fields
 * needs newly generated types as well.
 */
export const demographicsQuery: TypedDocumentNode<
  GetPatientDemographicsQuery,
  GetPatientDemographicsQueryVariables
> = gql`
  query GET_PATIENT_DEMOGRAPHICS {
    patient {
      demographics {
        firstName
        lastName
        address1
        address2
        dateOfBirth
        city
        state
        zipCode
        email
        homePhone
        genderIdentity
      }
    }
  }
`;

/** Queries the patient's demographics from the service-layer endpoint. */
export const usePatientDemographics = (
  options?: useQuery.Options<GetPatientDemographicsQuery, GetPatientDemographicsQueryVariables>,
) => useB2CQuery(demographicsQuery, options);

export const useLazyPatientDemographics = () => useB2CLazyQuery(demographicsQuery);
