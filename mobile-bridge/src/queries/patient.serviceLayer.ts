/*
 * Pairs two patient queries with their generated result and variable types, so that hooks taking a
 * document infer both. The compiler doesn't compare the query text with those types: a changed
 * selection needs changed types too.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetDemographicsQuery,
  GetDemographicsQueryVariables,
  PatientAttributionDataQuery,
  PatientAttributionDataQueryVariables,
} from './serviceLayer.generated';

/** The lines of business that the patient belongs to, and the practice's portal. */
export const patientAttributionDataQuery: TypedDocumentNode<
  PatientAttributionDataQuery,
  PatientAttributionDataQueryVariables
> = gql`
  query PATIENT_ATTRIBUTION_DATA {
    patient {
      attributionData {
        brands
        tablespace
        isPortalAccessGiven
      }
    }
  }
`;

/**
 * The operation name goes into the key by which useGraphQLQuery tracks freshness.
 */
export const demographicsQuery: TypedDocumentNode<GetDemographicsQuery, GetDemographicsQueryVariables> = gql`
  query GET_DEMOGRAPHICS {
    patient {
      demographics {
        address1
        address2
        city
        dateOfBirth
        firstName
        lastName
        state
        zipCode
      }
    }
  }
`;
