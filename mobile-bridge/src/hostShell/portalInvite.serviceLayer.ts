import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SendPortalInviteMutation,
  SendPortalInviteMutationVariables,
} from '../queries/serviceLayer.generated';

/** Makes the practice send the patient a portal invitation. */
export const sendPortalInviteMutation: TypedDocumentNode<
  SendPortalInviteMutation,
  SendPortalInviteMutationVariables
> = gql`
  mutation SEND_PORTAL_INVITE {
    patient {
      sendPortalInvite {
        success
      }
    }
  }
`;
