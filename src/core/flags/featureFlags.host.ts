/*
 * Defines the query for the server's flags, which `useFeatureFlags` watches. It has no variables,
 * so a change of user doesn't alter the query itself.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetFeatureFlagsQuery, GetFeatureFlagsQueryVariables } from '#/core/graphql/host.generated';

export const GET_FEATURE_FLAGS: TypedDocumentNode<GetFeatureFlagsQuery, GetFeatureFlagsQueryVariables> = gql`
  query GetFeatureFlags {
    featureFlags {
      appReview
      athenaBilling
      signUpV2
      preRegistration
      preRegistrationV2
      isPreRegistrationGeneric
    }
  }
`;
