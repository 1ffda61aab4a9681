import { useNavigation } from '@react-navigation/native';
import { forgetVisitLists } from '@wren/mobile-bridge';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Spinner } from '#/components/base';
import type { Availability } from '#/core/booking/availabilities.host';
import { bookAppointment, reserveAvailability } from '#/core/booking/reservations.host';
import { jump } from '#/core/routing';
import { actions as reviewActions } from '#/core/store/appReview';
import { actions as authActions, selectors } from '#/core/store/auth';
import { errorToast } from '#/core/toasts';
import { useAppointmentBooking, useDialog, useThunkDispatch, useToasts } from '#/hooks';

/** The two server steps of a booking. Neither rejects: a failure ends in a toast. */
export const useBookingSteps = () => {
  const { t } = useTranslation('provider-AppointmentBookingProvider');
  const navigation = useNavigation();
  const dispatch = useThunkDispatch();
  const { showDialog, removeDialog } = useDialog();
  const { showToast } = useToasts();
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const { reservation, reservedAvailability, reservedTimeSlot, visitReason, updateBooking } =
    useAppointmentBooking();

  const runStep = async (step: () => Promise<void>) => {
    updateBooking({ loading: true });
    // Closed by its id: a sign-in queues spinners of its own.
    const spinnerId = showDialog({ content: <Spinner style={styles.spinner} /> });
    try {
      await step();
    } catch {
      showToast(errorToast(t('couldNotBook')));
    } finally {
      updateBooking({ loading: false });
      removeDialog(spinnerId);
    }
  };

  /** Reserves first, so that the slot is held while a guest signs in. */
  const beginBooking = (availabilityId: string, availability: Availability) =>
    runStep(async () => {
      updateBooking({ bookingComplete: false });
      const newReservation = await reserveAvailability(availabilityId, availability);
      // The spinner can be dismissed, so the patient may have left the list.
      if (!navigation.isFocused()) return;
      updateBooking({
        reservation: newReservation,
        reservedAvailability: availability,
        reservedTimeSlot: availability.timeSlots.find(slot => slot.availabilityId === availabilityId),
      });
      if (!isSignedIn && !(await dispatch(authActions.logIn()))) throw new Error('Booking canceled');
      if (navigation.isFocused()) jump(visitReason ? 'ConfirmDetails' : 'VisitReason');
    });

  const tryBookAppointment = () =>
    runStep(async () => {
      if (!reservation || !reservedTimeSlot) return;
      await bookAppointment(reservation, reservedTimeSlot, visitReason);
      await forgetVisitLists();
      dispatch(reviewActions.setScheduleAppointment(new Date()));
      // A patient who navigated away meanwhile must still see what was booked.
      updateBooking({
        reservation,
        reservedAvailability,
        reservedTimeSlot,
        visitReason,
        bookingComplete: true,
      });
      jump('BookingConfirmed');
    });

  return { beginBooking, tryBookAppointment };
};

const styles = StyleSheet.create({ spinner: { alignSelf: 'center' } });
