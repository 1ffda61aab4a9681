/*
 * Asks for a patient's correspondence letters and passes the answer to the shared letter list
 * hook, which gets a selector for finding the letters in it.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetLettersQuery, GetLettersQueryVariables } from '../../queries/serviceLayer.generated';
import { useLetterLists } from '../../queries/useLetterLists';

export const documentsQuery: TypedDocumentNode<GetLettersQuery, GetLettersQueryVariables> = gql`
  query GET_LETTERS($limit: Int, $offset: Int) {
    patient {
      documents: letters(limit: $limit, offset: $offset, letterType: LETTER_PATIENTCORRESPONDENCE) {
        totalCount
        items {
          letterId
          createdDatetime
          html
          letterText
          paperformName
          provider {
            providerId
            firstName
            lastName
            displayName
          }
        }
      }
    }
  }
`;

/**
 * One entry of `items`, with null stripped from the levels above it.
 */
export type Letter = NonNullable<NonNullable<GetLettersQuery['patient']>['documents']>['items'][number];

/**
 * Without arguments this asks for the first 150 letters; `offset: 150` would ask for those after
 * them. The selector's single entry is undefined when there is no patient.
 */
export const useDocuments = ({ limit = 150, offset = 0 } = {}) =>
  useLetterLists(documentsQuery, { limit, offset }, ({ patient }) => [patient?.documents]);
