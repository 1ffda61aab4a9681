import { gql, type TypedDocumentNode } from '@apollo/client';
import type { UserAccountQuery, UserAccountQueryVariables } from '../graphql/host.generated';

export const USER_ACCOUNT: TypedDocumentNode<UserAccountQuery, UserAccountQueryVariables> = gql`
  query UserAccount($useMyAccount: Boolean) {
    viewer {
      user {
        account(useMyAccount: $useMyAccount) {
          firstName
          lastName
        }
      }
    }
  }
`;
