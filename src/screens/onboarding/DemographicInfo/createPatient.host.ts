import { gql, type TypedDocumentNode } from '@apollo/client';
import type { CreatePatientMutation, CreatePatientMutationVariables } from '#/core/graphql/host.generated';

export const CREATE_PATIENT: TypedDocumentNode<CreatePatientMutation, CreatePatientMutationVariables> = gql`
  mutation createPatient($data: CreatePatientInput!) {
    createPatient(data: $data) {
      errors {
        code
        message
      }
      patient {
        id
      }
    }
  }
`;
