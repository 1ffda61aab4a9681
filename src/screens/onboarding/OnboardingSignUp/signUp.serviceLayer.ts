/*
 * Defines the mutation behind `signUpWithServiceLayer`. Its result is a lone `success` flag, which
 * the caller must check.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CreatePatientMutation,
  CreatePatientMutationVariables,
} from '#/core/graphql/serviceLayer.generated';

export const CREATE_PATIENT: TypedDocumentNode<CreatePatientMutation, CreatePatientMutationVariables> = gql`
  mutation CreatePatient($input: CreateUserInput!) {
    patient {
      signup(demographics: $input) {
        success
      }
    }
  }
`;
