/*
 * Reads the finished flow from the questionnaire's context and fills the availability search and
 * the booking before it navigates. The form calls the returned function after going back, which
 * works because the values were captured during render.
 */
import { jump } from '#/core/routing';
import { useAppointmentBooking, useAvailabilitySearch } from '#/hooks';
import { useDecisionSupport } from './DecisionSupportProvider';

/** Returns a function that passes a finished flow's results to the booking and opens the slot list. */
export const useOpenTimes = () => {
  const { calendarIds, enableUrgentCare, flowSessionId, isEstablishedPatient, reasonForVisit } =
    useDecisionSupport();
  const { setVariables } = useAvailabilitySearch();
  const { setVisitReason, setEstablishedPatient, setUrgentCareEnabled } = useAppointmentBooking();

  return () => {
    const hasOwnProvider = Boolean(calendarIds?.selected?.length);
    setVariables({
      flowSessionId,
      querySelectedCalendarIds: hasOwnProvider,
      selectedCalendarIds: calendarIds?.selected,
      calendarIds: calendarIds?.recommended,
    });
    // Without a reason the booking keeps its current one, while both flags are overwritten.
    if (reasonForVisit) setVisitReason(reasonForVisit);
    setEstablishedPatient(isEstablishedPatient);
    setUrgentCareEnabled(enableUrgentCare);

    // One selected calendar and no recommended ones opens that provider's times; one selected and
    // two recommended opens the search, as does an empty selection.
    if (hasOwnProvider && !calendarIds?.recommended?.length)
      jump('ProviderAvailabilities', { flowSessionId, disableConfirmAbandonDecisionSupport: false });
    else jump('ProviderAvailabilitySearch', { flowSessionId });
  };
};
