import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UpdateLinkedPhoneNumberMutation,
  UpdateLinkedPhoneNumberMutationVariables,
} from '#/core/graphql/host.generated';

export const UPDATE_LINKED_PHONE_NUMBER: TypedDocumentNode<
  UpdateLinkedPhoneNumberMutation,
  UpdateLinkedPhoneNumberMutationVariables
> = gql`
  mutation UpdateLinkedPhoneNumber($input: UpdateLinkedPhoneNumberInput!) {
    updateLinkedPhoneNumber(data: $input) {
      errors {
        message
      }
    }
  }
`;
