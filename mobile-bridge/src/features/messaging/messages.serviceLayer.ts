import { gql, type TypedDocumentNode } from '@apollo/client';
import type { MessagesQuery, MessagesQueryVariables } from '../../queries/serviceLayer.generated';

/** The page of the list that all of messaging reads and updates. */
export const messagesPage = { limit: 1000, offset: 0 };

/** The patient's threads with the care team, for the inbox and for the tab's unread dot. */
export const serviceLayerMessagesQuery: TypedDocumentNode<MessagesQuery, MessagesQueryVariables> = gql`
  query MESSAGES($limit: Int, $offset: Int, $includeTestResults: Boolean) {
    patient {
      messages(limit: $limit, offset: $offset, includeTestResults: $includeTestResults) {
        totalCount
        items {
          subject
          documentId
          messageType
          documentType
          messageThreads {
            text
            timestamp
            unread
            recipient {
              displayName
              provider {
                providerId
                displayName
                imageUrl
              }
            }
            sender {
              displayName
              provider {
                providerId
                displayName
                imageUrl
              }
            }
          }
        }
      }
    }
  }
`;
