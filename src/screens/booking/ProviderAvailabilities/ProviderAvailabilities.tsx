import { AnalyticsSource } from '../../../core/analytics/interactionEvents';
import { useRouteParams } from '../../../core/routing';
import { useAvailabilitySearch } from '../../../hooks';
import { BookableTimes } from '../BookableTimes';

/** The open times of the patient's own provider, wherever that provider is. */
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
