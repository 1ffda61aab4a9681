/*
 * Defines the mutation behind `signUpLegacy`. Refusals come back as data in `errors`, so the
 * caller must check them.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { CreateUserMutation, CreateUserMutationVariables } from '#/core/graphql/host.generated';

export const CREATE_USER: TypedDocumentNode<CreateUserMutation, CreateUserMutationVariables> = gql`
  mutation CreateUser($input: CreateUserInput!) {
    createUser(data: $input) {
      errors {
        message
        code
      }
      azureId
    }
  }
`;
