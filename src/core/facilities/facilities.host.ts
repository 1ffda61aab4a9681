/*
 * Loads the facilities within a radius of a position. `useQuery` sends the request once all four
 * variables are usable, and its result goes to `useStayLive` together with the same query
 * document.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { skipToken, useQuery } from '@apollo/client/react';
import type { GetFacilitiesQuery, GetFacilitiesQueryVariables } from '#/core/graphql/host.generated';
import { useStayLive } from '#/core/graphql/useStayLive';

const GET_FACILITIES: TypedDocumentNode<GetFacilitiesQuery, GetFacilitiesQueryVariables> = gql`
  query GetFacilities($lat: Float!, $lng: Float!, $org: FacilityOrg, $radius: Float!) {
    facilities(org: $org, geo: { radius: $radius, lat: $lat, lng: $lng }) {
      facilityNameLong
      waitTimeSeconds
      address { city line1 line2 postalCode state }
      coordinates { lat lng }
      id
      urgentCareWalkIn
      hoursOfOperation { dayOfWeek openingTime closingTime }
    }
  }
`;

/**
 * One entry of the answer, with just the fields selected above, so it follows the generated query
 * type.
 */
export type ListedFacility = GetFacilitiesQuery['facilities'][number];

/**
 * Bypasses the cache, since the waits are shown as live. Skips the query while the position is unknown, which
 * is stored as 0, 0.
 */
export const useQueryFacilities = ({ lat, lng, radius, org }: GetFacilitiesQueryVariables) => {
  // A falsy variable of any kind skips the request: a radius of 0 does, and so does a missing
  // `org`, though the query itself declares `$org` as optional.
  const result = useQuery(
    GET_FACILITIES,
    lat && lng && radius && org
      ? { variables: { lat, lng, radius, org }, fetchPolicy: 'network-only' }
      : skipToken,
  );
  const isWaitOutdated = useStayLive(GET_FACILITIES, result);
  return { ...result, isWaitOutdated };
};
