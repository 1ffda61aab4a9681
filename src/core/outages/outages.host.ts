/*
 * Holds the typed query for outages. It takes no variables, so the caller has to pick its own
 * source's entries.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetOutagesQuery, GetOutagesQueryVariables } from '#/core/graphql/host.generated';

export const GET_OUTAGES: TypedDocumentNode<GetOutagesQuery, GetOutagesQueryVariables> = gql`
  query GetOutages {
    outages {
      id
      source
      message
      showOutage
      link
      outageId
      dismissable
    }
  }
`;
