/*
 * Renders the list of bookable times and turns a pressed slot into an analytics report followed by
 * the start of the booking. The caller's search variables pass straight to the list, while the
 * booking state disables the slots during loading and decides whether leaving still needs a
 * confirmation.
 */
import { ProviderAvailabilitiesList } from '#/components/partial';
import { spacing } from '#/components/theme';
import { type AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import type { Availability } from '#/core/booking/availabilities.host';
import type { SearchVariables } from '#/core/booking/availabilitySearch';
import { useAppointmentBooking, useConfirmAbandonDecisionSupport } from '#/hooks';
import { useBookingSteps } from './useBookingSteps';

interface BookableTimesProps {
  source: AnalyticsSource;
  variables: SearchVariables;
  /** Whether leaving needs a confirmation, because it ends a questionnaire's flow. */
  confirmsExit: boolean;
  isSingleProvider?: boolean;
}

/** The slot list of both availability screens; pressing a slot starts booking it. */
export const BookableTimes = ({ source, confirmsExit, ...listProps }: BookableTimesProps) => {
  const { bookingComplete, loading } = useAppointmentBooking();
  const { beginBooking } = useBookingSteps();
  // A completed booking lifts the confirmation, so moving on from it isn't held up as an abandoned
  // questionnaire.
  useConfirmAbandonDecisionSupport(source, confirmsExit && !bookingComplete);
  const reportPress = pressReporter(AnalyticsUserFlow.SCHEDULE_VISIT, source);

  const pressSlot = (availabilityId: string, availability: Availability) => {
    // Needed for the report alone; the booking goes by id, so a slot that isn't found just leaves
    // its time and calendar undefined in the event.
    const slot = availability.timeSlots.find(slot => slot.availabilityId === availabilityId);
    reportPress('Availability', {
      button_description: slot?.startAtUtc,
      availability_id: availabilityId,
      calendar_id: slot?.calendarId,
      provider_id: availability.providerDetails?.id,
    });
    void beginBooking(availabilityId, availability);
  };

  return (
    <ProviderAvailabilitiesList
      {...listProps}
      paddingHorizontal={spacing.gutter}
      availabilitySlotsDisabled={loading}
      analyticsParams={{ user_flow: AnalyticsUserFlow.SCHEDULE_VISIT, source }}
      onPressAvailabilitySlot={pressSlot}
    />
  );
};
