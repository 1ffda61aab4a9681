/*
 * Typed query for the current, suggested and mandatory app versions with their descriptions; the
 * type parameters give callers typed results without annotations.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetAppVersionQuery, GetAppVersionQueryVariables } from '#/core/graphql/host.generated';

export const GET_APP_VERSION: TypedDocumentNode<GetAppVersionQuery, GetAppVersionQueryVariables> = gql`
  query GetAppVersion {
    appVersion {
      version
      suggestedVersion
      mandatoryVersion
      suggestedDescription
      mandatoryDescription
    }
  }
`;
