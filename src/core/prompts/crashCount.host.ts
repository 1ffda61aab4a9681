/*
 * Typed query for the signed-in viewer's crash count, which has to be exactly 0 before a store
 * review is requested.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetCrashlyticsErrorCountQuery,
  GetCrashlyticsErrorCountQueryVariables,
} from '#/core/graphql/host.generated';

export const GET_CRASH_COUNT: TypedDocumentNode<
  GetCrashlyticsErrorCountQuery,
  GetCrashlyticsErrorCountQueryVariables
> = gql`
  query GetCrashlyticsErrorCount {
    viewer {
      user {
        crashlytics {
          errorCount
        }
      }
    }
  }
`;
