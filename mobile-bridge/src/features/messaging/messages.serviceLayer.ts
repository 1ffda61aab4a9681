import { gql, type TypedDocumentNode } from '@apollo/client';
import type { MessagesQuery, MessagesQueryVariables } from '../../queries/serviceLayer.generated';

/** The patient's message threads with the care team, as far as the unread dot reads them. */
export const serviceLayerMessagesQuery: TypedDocumentNode<MessagesQuery, MessagesQueryVariables> = gql`
  query MESSAGES($limit: Int, $offset: Int, $includeTestResults: Boolean) {
    patient {
      messages(limit: $limit, offset: $offset, includeTestResults: $includeTestResults) {
        items {
          documentId
          messageThreads {
            unread
          }
        }
      }
    }
  }
`;
