import { AnalyticsSource } from '#/core/analytics/interactionEvents';
import { useRouteParams } from '#/core/routing';
import { useAvailabilitySearch } from '#/hooks';
import { BookableTimes } from '#/screens/booking/BookableTimes';

/** The open slots of the patient's own provider, at any location. */
export const ProviderAvailabilities = () => {
  const { flowSessionId, disableConfirmAbandonDecisionSupport } = useRouteParams<'ProviderAvailabilities'>();
  const { variables } = useAvailabilitySearch();

  return (
    <BookableTimes
      isSingleProvider
      source={AnalyticsSource.PROVIDER_AVAILABILITIES}
      variables={{
        ...variables,
        querySelectedCalendarIds: false,
        selectedCalendarIds: [],
        calendarIds: variables.selectedCalendarIds,
        gender: null,
        language: null,
        geo: null,
      }}
      confirmsExit={Boolean(flowSessionId) && !disableConfirmAbandonDecisionSupport}
    />
  );
};
