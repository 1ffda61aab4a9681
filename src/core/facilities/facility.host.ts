/*
 * Loads a single facility by id, including contact details, images and services that the list
 * query doesn't select. The result and the query document then go to `useStayLive`, as they do for
 * the list.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetFacilityQuery, GetFacilityQueryVariables } from '#/core/graphql/host.generated';
import { useStayLive } from '#/core/graphql/useStayLive';

/**
 * `open` is selected with the hours, but `openingStatus` goes by the two times alone.
 */
const GET_FACILITY: TypedDocumentNode<GetFacilityQuery, GetFacilityQueryVariables> = gql`
  query GetFacility($id: ID!) {
    facility(id: $id) {
      address {
        line1
        line2
        city
        state
        postalCode
      }
      alertUrl
      clinical
      contactInfo {
        email
        faxNumber
        phoneNumber
      }
      coordinates {
        lat
        lng
      }
      facilityNameLong
      facilityNameShort
      hoursOfOperation {
        closingTime
        dayOfWeek
        open
        openingTime
      }
      id
      imageUrl
      org
      supportedServices
      urgentCareWalkIn
      waitTimeSeconds
      preRegistrationLive
      ehrLocationIds
    }
  }
`;

/** An urgent-care centre with all its details. */
export type Facility = NonNullable<GetFacilityQuery['facility']>;

/** Bypasses the cache, since the wait is shown as live. */
export const useQueryFacility = (id: string) => {
  // There is no skip here, so a request goes out for whatever id the first render passes.
  // `data.facility` can be null even after loading; `Facility` removes that null from the type
  // only.
  const result = useQuery(GET_FACILITY, { variables: { id }, fetchPolicy: 'network-only' });
  const isWaitOutdated = useStayLive(GET_FACILITY, result);
  return { ...result, isWaitOutdated };
};
