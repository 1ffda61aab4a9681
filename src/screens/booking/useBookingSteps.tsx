import { useNavigation } from '@react-navigation/native';
import { alerts, isAnswerLost, withinTime } from '@wren/device';
import { hasVisitAt, reloadVisitLists } from '@wren/mobile-bridge';
import { isUnclear, sendOnce, useWrite } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Spinner } from '#/components/base';
import { useAppointmentBooking } from '#/core/booking/appointmentBooking';
import type { Availability, TimeSlot } from '#/core/booking/availabilities.host';
import { bookAppointment, type Reservation, reserveAvailability } from '#/core/booking/reservations.host';
import { useScreenDialog } from '#/core/dialogs';
import b2cClient from '#/core/graphql/b2cClient';
import { container, jump } from '#/core/routing';
import { actions as reviewActions } from '#/core/store/appReview';
import { actions as authActions, selectors } from '#/core/store/auth';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { useToasts } from '#/core/toasts';
import { useFailureToast } from '#/core/toasts/useFailureToast';

const LONGEST_BOOKING = 30_000;

/** Resolves with nothing if the patient has no visit at this time. Home's list is read again too. */
const findBooked = async ({ startAtUtc }: TimeSlot, { providerDetails }: Availability) => {
  try {
    return (await hasVisitAt(b2cClient, new Date(startAtUtc), providerDetails?.lastName ?? '')) || undefined;
  } finally {
    await reloadVisitLists();
  }
};

const book = (reservation: Reservation, slot: TimeSlot, availability: Availability, reason: string) =>
  sendOnce(reservation.id, {
    send: async () => {
      // Home must show the visit also if the answer is so late that nobody waits for it any more.
      const answer = bookAppointment(reservation, slot, reason).finally(reloadVisitLists);
      await withinTime(LONGEST_BOOKING, answer);
      return true;
    },
    find: () => findBooked(slot, availability),
    // It may have been booked already, while another screen was on top: the service then refuses it.
    isOpen: () => true,
  });

const goHome = () => jump('Dashboard', { refreshUpcomingAppointments: Date.now() });

/** For a patient who went back while the visit was being booked: these steps would offer to book it again. */
const closeStepsOfBookedVisit = () => {
  const front = container.getCurrentRoute()?.name;
  if (front === 'VisitReason' || front === 'ConfirmDetails') goHome();
};

/** The two server steps of a booking. Neither rejects: a failure ends in a notice. */
export const useBookingSteps = () => {
  const { t } = useTranslation('provider-AppointmentBookingProvider');
  const { t: confirmed } = useTranslation('screen-BookAppointment-BookingConfirmed');
  const navigation = useNavigation();
  const dispatch = useThunkDispatch();
  const { showDialog, hideDialog } = useScreenDialog();
  const { showToast } = useToasts();
  const { showFailure, hideFailure } = useFailureToast('booking');
  const { write } = useWrite('booking');
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const { reservation, reservedAvailability, reservedTimeSlot, visitReason, updateBooking } =
    useAppointmentBooking();

  const reportFailure = () => showFailure(t('couldNotBook'));
  const confirmBooking = () => showToast({ content: confirmed('title'), icon: 'check' });

  const runStep = async (step: () => Promise<void>) => {
    hideFailure();
    updateBooking({ loading: true, bookingComplete: false });
    showDialog({ content: <Spinner style={styles.spinner} />, isPassive: true });
    // A patient who goes back sees the screen's own sign that it is finishing.
    const stopListening = navigation.addListener('beforeRemove', hideDialog);
    await step();
    stopListening();
    updateBooking({ loading: false });
    hideDialog();
  };

  const signIn = async () => {
    if (!isSignedIn && !(await dispatch(authActions.logIn()))) throw new Error('Booking canceled');
  };

  /** Reserves first, so that the slot is held while a guest signs in. */
  const beginBooking = (availabilityId: string, availability: Availability) => {
    const slot = availability.timeSlots.find(timeSlot => timeSlot.availabilityId === availabilityId);
    const reserve = async () => {
      try {
        return await reserveAvailability(availabilityId, availability);
      } catch (error) {
        // The time may be taken by the patient's own visit, if they couldn't be told that it was booked.
        const mayBeOwn = isSignedIn && slot && !isAnswerLost(error);
        const isOwn = mayBeOwn && (await findBooked(slot, availability).catch(() => false));
        if (!isOwn) throw error;
      }
    };
    return runStep(() =>
      write(reserve, {
        onFailure: reportFailure,
        goOn: newReservation => {
          if (!newReservation) {
            confirmBooking();
            return goHome();
          }
          updateBooking({
            reservation: newReservation,
            reservedAvailability: availability,
            reservedTimeSlot: slot,
          });
          return write(signIn, {
            onFailure: reportFailure,
            goOn: () => jump(visitReason ? 'ConfirmDetails' : 'VisitReason'),
          });
        },
      }),
    );
  };

  const tryBookAppointment = () =>
    runStep(async () => {
      if (!reservation || !reservedAvailability || !reservedTimeSlot) return;
      await write(() => book(reservation, reservedTimeSlot, reservedAvailability, visitReason), {
        onDone: (_, hasLeft) => {
          dispatch(reviewActions.setScheduleAppointment(new Date()));
          if (!hasLeft) return;
          confirmBooking();
          closeStepsOfBookedVisit();
        },
        onFailure: error => {
          if (isUnclear(error)) alerts.show(t('unclear.title'), t('unclear.message'));
          else reportFailure();
        },
        goOn: () => {
          updateBooking({ bookingComplete: true });
          jump('BookingConfirmed');
        },
      });
    });

  return { beginBooking, tryBookAppointment };
};

const styles = StyleSheet.create({ spinner: { alignSelf: 'center' } });
