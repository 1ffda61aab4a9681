/*
 * Defines the query for the patient's account and the hook that runs it. The `network-only` policy
 * skips reading the cache but still writes the answer to it, so other queries that watch these
 * fields can update.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { UserAccountQuery, UserAccountQueryVariables } from '#/core/graphql/host.generated';

/**
 * The variable is nullable, which is why the hook can be called without any. The field list is
 * repeated in the generated type, so the two must change together.
 */
export const userAccountQuery: TypedDocumentNode<UserAccountQuery, UserAccountQueryVariables> = gql`
  query UserAccount($useMyAccount: Boolean) {
    viewer {
      user {
        account(useMyAccount: $useMyAccount) {
          firstName
          lastName
          email
          phoneNumber
          verificationStatus
          emailVerificationStatus
          phoneVerificationStatus
          gender
          line1
          line2
          city
          state
          postalCode
        }
      }
    }
  }
`;

/** Queries the patient's account from the host endpoint, always over the network. */
export const useUserAccount = (variables?: UserAccountQueryVariables) =>
  useQuery(userAccountQuery, { variables, fetchPolicy: 'network-only' });
