import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SendPortalInviteMutation,
  SendPortalInviteMutationVariables,
} from '../queries/serviceLayer.generated';

/** Has the practice send the patient an invitation to its portal. */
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
