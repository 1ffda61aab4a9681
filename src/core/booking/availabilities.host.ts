/*
 * Fetches open appointment slots and exports the types that the rest of booking uses for them. One
 * request can carry two searches: the main list, and the first available dates of calendars
 * selected beforehand. The hook runs the query and hands its result to `useStayLive` with a test
 * for passed slots.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetAvailabilitiesQuery, GetAvailabilitiesQueryVariables } from '#/core/graphql/host.generated';
import { useStayLive } from '#/core/graphql/useStayLive';

/**
 * The alias `selectedCalendarAvailabilities` lets the same field be queried twice with different
 * arguments. That search sets gender, language and location to null, so the provider filters don't
 * narrow it, while the day and time filters apply to both. It is skipped unless
 * `$querySelectedCalendarIds` is true. Only the main list takes `$after` and returns `nextCursor`,
 * so only it can be paged.
 */
const GET_AVAILABILITIES: TypedDocumentNode<GetAvailabilitiesQuery, GetAvailabilitiesQueryVariables> = gql`
  query GetAvailabilities(
    $after: String
    $athenaId: ID
    $daysOfWeek: [DayOfWeek!]
    $flowSessionId: ID
    $gender: ProviderGender
    $language: Language
    $maxStartTime: DateTime
    $minStartDate: DateTime
    $minStartTime: DateTime
    $geo: GeoCircleInput
    $querySelectedCalendarIds: Boolean!
    $selectedCalendarIds: [ID!]
    $calendarIds: [ID!]
  ) {
    selectedCalendarAvailabilities: availabilities(
      athenaId: null
      daysOfWeek: $daysOfWeek
      gender: null
      language: null
      maxStartTime: $maxStartTime
      minStartDate: $minStartDate
      minStartTime: $minStartTime
      geo: null
      firstAvailableDatePerCalendarOnly: true
      flowSessionId: $flowSessionId
      calendarIds: $selectedCalendarIds
    ) @include(if: $querySelectedCalendarIds) {
      pages {
        ...ProviderAvailabilitiesListItemFragment
      }
    }
    availabilities(
      after: $after
      athenaId: $athenaId
      daysOfWeek: $daysOfWeek
      flowSessionId: $flowSessionId
      gender: $gender
      language: $language
      maxStartTime: $maxStartTime
      minStartDate: $minStartDate
      minStartTime: $minStartTime
      geo: $geo
      firstAvailableDatePerCalendarOnly: false
      calendarIds: $calendarIds
    ) {
      pageInfo {
        nextCursor
      }
      pages {
        ...ProviderAvailabilitiesListItemFragment
      }
    }
  }

  fragment ProviderAvailabilitiesListItemFragment on Availability {
    date
    calendarId
    timeSlots {
      appointmentTypeId
      availabilityId
      calendarId
      date
      startTime
      endTime
      startAtUtc
      endAtUtc
    }
    providerDetails {
      id
      athenaId
      photoUrl
      nameWithDesignations
      primarySpecialtyName
      shortAddress
      latitude
      longitude
      firstName
      lastName
    }
  }
`;

/** One provider's open slots on one day at one location. */
export type Availability = GetAvailabilitiesQuery['availabilities']['pages'][number];
export type TimeSlot = Availability['timeSlots'][number];

/** Whether a slot shown has passed. Else a patient who only looked at their calendar keeps their place in the list. */
const isOutdated = ({ availabilities }: GetAvailabilitiesQuery) =>
  availabilities.pages.some(({ timeSlots }) =>
    timeSlots.some(slot => new Date(slot.startAtUtc) < new Date()),
  );

export const useQueryAvailabilities = (variables: GetAvailabilitiesQueryVariables) => {
  const result = useQuery(GET_AVAILABILITIES, { variables });
  // Must get the same document and result as the query above; `isOutdated` tells it whether the
  // list shows a slot that has already begun.
  useStayLive(GET_AVAILABILITIES, result, isOutdated);
  return result;
};
