import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CreateAmWellAuthTokenMutation,
  CreateAmWellAuthTokenMutationVariables,
} from '#/core/graphql/host.generated';

export const CREATE_AMWELL_AUTH_TOKEN: TypedDocumentNode<
  CreateAmWellAuthTokenMutation,
  CreateAmWellAuthTokenMutationVariables
> = gql`
  mutation createAmWellAuthToken($useMyAccount: Boolean) {
    createAmWellAuthToken(useMyAccount: $useMyAccount) {
      errors {
        code
        message
      }
      token
    }
  }
`;
