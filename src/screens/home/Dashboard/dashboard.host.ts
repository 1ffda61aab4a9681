import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetDashboardQuery, GetDashboardQueryVariables } from '../../../core/graphql/host.generated';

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

/** The practices' places within an area. Of one whose position isn't known nothing is asked. */
export const useQueryDashboard = ({ lat, lng, radius }: Area) => {
  const variables =
    lat && lng && radius
      ? { lat, lng, radius, skipFacilities: false }
      : { lat: 0, lng: 0, radius: 0, skipFacilities: true };
  return useQuery(GET_DASHBOARD, { variables });
};
