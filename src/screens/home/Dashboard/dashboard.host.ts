import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import type { GetDashboardQuery, GetDashboardQueryVariables } from '#/core/graphql/host.generated';

const GET_DASHBOARD: TypedDocumentNode<GetDashboardQuery, GetDashboardQueryVariables> = gql`
  query GetDashboard($lat: Float!, $lng: Float!, $radius: Float!, $skipFacilities: Boolean!) {
    facilities(org: KRT, geo: { radius: $radius, lat: $lat, lng: $lng }) @skip(if: $skipFacilities) {
      id
    }
    urgentCareFacilities: facilities(org: ORL, geo: { radius: $radius, lat: $lat, lng: $lng })
      @skip(if: $skipFacilities) {
      id
    }
  }
`;

interface Area {
  lat: number;
  lng: number;
  radius: number;
}

const RETRY_PAUSE = 10_000;

/** Queries the facilities in an area; skipped if its position is unknown. A failed query is retried until it succeeds. */
export const useQueryDashboard = ({ lat, lng, radius }: Area) => {
  const variables =
    lat && lng && radius
      ? { lat, lng, radius, skipFacilities: false }
      : { lat: 0, lng: 0, radius: 0, skipFacilities: true };
  const query = useQuery(GET_DASHBOARD, { variables });
  const { error, startPolling, stopPolling } = query;
  const hasFailed = Boolean(error);

  useEffect(() => {
    if (!hasFailed) return;
    startPolling(RETRY_PAUSE);
    return stopPolling;
  }, [hasFailed, startPolling, stopPolling]);

  return query;
};
