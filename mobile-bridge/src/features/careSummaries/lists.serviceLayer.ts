import { gql, type TypedDocumentNode } from '@apollo/client';
import { useGraphQLQuery } from '../../queries';
import type {
  GetCareSummaryListKoloQuery,
  GetCareSummaryListKoloQueryVariables,
  GetCareSummaryListWrnQuery,
  GetCareSummaryListWrnQueryVariables,
} from '../../queries/serviceLayer.generated';
import { useLetterLists } from '../../queries/useLetterLists';

const encountersQuery: TypedDocumentNode<GetCareSummaryListWrnQuery, GetCareSummaryListWrnQueryVariables> =
  gql`
  query GET_CARE_SUMMARY_LIST_WRN($limit: Int, $offset: Int) {
    patient {
      encounters(limit: $limit, offset: $offset) {
        items {
          encounterId
          date
          departmentId
          provider {
            providerId
            firstName
            lastName
            displayName
          }
        }
        totalCount
      }
    }
  }
`;

const lettersQuery: TypedDocumentNode<GetCareSummaryListKoloQuery, GetCareSummaryListKoloQueryVariables> =
  gql`
  query GET_CARE_SUMMARY_LIST_KOLO($limit: Int, $offset: Int) {
    patient {
      summaryCareRecords: letters(limit: $limit, offset: $offset, letterType: LETTER_SUMMARYCARERECORD) {
        totalCount
        items {
          ...CareSummaryLetter
        }
      }
      letterEpisodes: letters(limit: $limit, offset: $offset, letterType: LETTER_EPISODE) {
        totalCount
        items {
          ...CareSummaryLetter
        }
      }
      patientsCareSummaries: letters(limit: $limit, offset: $offset, letterType: LETTER_PATIENTCARESUMMARY) {
        totalCount
        items {
          ...CareSummaryLetter
        }
      }
    }
  }
  fragment CareSummaryLetter on Letter {
    letterId
    createdDatetime
    html
    letterText
    paperformName
    documentSubclass
    provider {
      providerId
      firstName
      lastName
      displayName
    }
  }
`;

export const useEncountersWren = ({ limit = 9, offset = 0 } = {}) =>
  useGraphQLQuery(encountersQuery, { variables: { limit, offset }, notifyOnNetworkStatusChange: true });

export const useEncountersKestrel = ({ limit = 150, offset = 0 } = {}) =>
  useLetterLists(lettersQuery, { limit, offset }, ({ patient }) => [
    patient?.summaryCareRecords,
    patient?.letterEpisodes,
    patient?.patientsCareSummaries,
  ]);
