import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { PhoneNumberQuery, PhoneNumberQueryVariables } from '#/core/graphql/host.generated';

const phoneNumberQuery: TypedDocumentNode<PhoneNumberQuery, PhoneNumberQueryVariables> = gql`
  query PhoneNumber {
    viewer {
      user {
        account {
          phoneNumber
        }
      }
    }
  }
`;

export const useQueryPhoneNumber = () => useQuery(phoneNumberQuery);
