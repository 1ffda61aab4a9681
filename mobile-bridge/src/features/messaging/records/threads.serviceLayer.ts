import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  MarkMessageAsReadMutation,
  MarkMessageAsReadMutationVariables,
  MessageThreadByIdQuery,
  MessageThreadByIdQueryVariables,
  ProviderFragmentFragment,
  ReplyToMessageMutation,
  ReplyToMessageMutationVariables,
  SendNewMessageMutation,
  SendNewMessageMutationVariables,
} from '../../../queries/serviceLayer.generated';

export const messageThreadByIdQuery: TypedDocumentNode<
  MessageThreadByIdQuery,
  MessageThreadByIdQueryVariables
> = gql`
  query MESSAGE_THREAD_BY_ID($messageThreadId: Int!) {
    patient {
      messageByThreadId(messageThreadId: $messageThreadId) {
        subject
        documentId
        messageList {
          timestamp
          unread
          text
          isReply
          recipient {
            displayName
            providerId
            provider {
              providerId
              displayName
              imageUrl
            }
          }
          sender {
            displayName
            providerId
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
`;

export const markMessageAsReadMutation: TypedDocumentNode<
  MarkMessageAsReadMutation,
  MarkMessageAsReadMutationVariables
> = gql`
  mutation MARK_MESSAGE_AS_READ($messageThreadId: Int!, $documentType: MessageDocumentType) {
    messaging {
      markRead(messageThreadId: $messageThreadId, documentType: $documentType) {
        success
      }
    }
  }
`;

export const replyToMessageMutation: TypedDocumentNode<
  ReplyToMessageMutation,
  ReplyToMessageMutationVariables
> = gql`
  mutation REPLY_TO_MESSAGE($messageThreadId: Int!, $text: String!) {
    messaging {
      replyToMessage(messageThreadId: $messageThreadId, text: $text) {
        success
      }
    }
  }
`;

export const sendNewMessageMutation: TypedDocumentNode<
  SendNewMessageMutation,
  SendNewMessageMutationVariables
> = gql`
  mutation SEND_NEW_MESSAGE($messageType: MessageType!, $text: String!, $departmentId: Int, $providerId: Int, $subject: String, $associatedDocument: AssociatedDocument) {
    messaging {
      sendNewMessage(messageType: $messageType, text: $text, departmentId: $departmentId, providerId: $providerId, subject: $subject, associatedDocument: $associatedDocument) {
        success
        documentId
      }
    }
  }
`;

/** The provider fields of a thread entry. */
export const providerFragment: TypedDocumentNode<ProviderFragmentFragment> = gql`
  fragment ProviderFragment on Provider {
    providerId
    displayName
    imageUrl
  }
`;
