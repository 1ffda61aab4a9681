/*
 * Holds the mutations that request a password reset and set a new password. Both return refusals
 * as errors within the data, so a caller has to check that list even when the request itself
 * succeeds.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SendPasswordResetMutation,
  SendPasswordResetMutationVariables,
  UpdateUserPasswordMutation,
  UpdateUserPasswordMutationVariables,
} from '#/core/graphql/host.generated';

export const SEND_PASSWORD_RESET: TypedDocumentNode<
  SendPasswordResetMutation,
  SendPasswordResetMutationVariables
> = gql`
  mutation SendPasswordReset($email: String!) {
    sendPasswordReset(email: $email) {
      errors {
        message
        code
      }
    }
  }
`;

/**
 * Its input is the result of encryptedPasswordInput, not the clear text.
 */
export const UPDATE_USER_PASSWORD: TypedDocumentNode<
  UpdateUserPasswordMutation,
  UpdateUserPasswordMutationVariables
> = gql`
  mutation UpdateUserPassword($data: UpdateB2CUserPasswordInput!) {
    updateUserPassword(data: $data) {
      errors {
        message
        code
      }
    }
  }
`;
