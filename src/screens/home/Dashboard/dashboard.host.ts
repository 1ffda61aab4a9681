import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { AppState } from 'react-native';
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

/**
 * Queries the facilities in an area; skipped if its position is unknown. A failed query is retried when the
 * screen or the app comes back to the front.
 */
export const useQueryDashboard = ({ lat, lng, radius }: Area) => {
  const variables =
    lat && lng && radius
      ? { lat, lng, radius, skipFacilities: false }
      : { lat: 0, lng: 0, radius: 0, skipFacilities: true };
  const query = useQuery(GET_DASHBOARD, { variables });
  const hasFailed = Boolean(query.error);
  const { refetch } = query;
  const navigation = useNavigation();

  useEffect(() => {
    if (!hasFailed) return;
    const tryAgain = () => void refetch().catch(() => {});
    const subscription = AppState.addEventListener('change', state => state === 'active' && tryAgain());
    const end = navigation.addListener('focus', tryAgain);
    return () => {
      subscription.remove();
      end();
    };
  }, [hasFailed, navigation, refetch]);

  return query;
};
