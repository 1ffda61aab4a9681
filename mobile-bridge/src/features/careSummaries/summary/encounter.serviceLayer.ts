import { gql, type TypedDocumentNode } from '@apollo/client';
import { useGraphQLQuery } from '../../../queries';
import type {
  GetCareSummaryDetailQuery,
  GetCareSummaryDetailQueryVariables,
} from '../../../queries/serviceLayer.generated';

export const encounterQuery: TypedDocumentNode<
  GetCareSummaryDetailQuery,
  GetCareSummaryDetailQueryVariables
> = gql`
  query GET_CARE_SUMMARY_DETAIL($encounterId: Int!) {
    patient {
      demographics {
        firstName
        lastName
      }
      encounter(encounterId: $encounterId) {
        encounterId
        encounterDate
        encounterType
        encounterVisitName
        departmentId
        department {
          address
          address2
          city
          state
          zipCode
        }
        provider {
          providerId
          displayName
          firstName
          lastName
          specialty
          imageUrl
        }
        patientGoals {
          patientInstructions
        }
        diagnoses {
          diagnosisId
          description
        }
        orders {
          diagnosis
          orders {
            description
            orderId
            orderingProvider
            performingFacilityName
            orderType
            quantityValue
          }
        }
        vitals {
          key
          readings {
            value
            clinicalElementId
          }
        }
      }
      appointments(showPast: false, showCancelled: false, sortOrder: "DESC") {
        appointmentId
        appointmentStatus
        startDateTime
        provider {
          providerId
          displayName
        }
        department {
          timezoneIana
        }
        timezoneIana
      }
      letters(limit: 1, offset: 0, letterType: LETTER_PATIENTCARESUMMARY, encounterId: $encounterId) {
        totalCount
        items {
          letterId
          html
          letterText
        }
      }
    }
  }
`;

type Patient = NonNullable<GetCareSummaryDetailQuery['patient']>;
export type Encounter = NonNullable<Patient['encounter']>;
export type UpcomingVisit = NonNullable<Patient['appointments']>[number];

export const useEncounterWren = ({ encounterId = 0 }) =>
  useGraphQLQuery(encounterQuery, { variables: { encounterId }, notifyOnNetworkStatusChange: true });
