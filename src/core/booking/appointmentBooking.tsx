import { createContext, type PropsWithChildren, use, useMemo } from 'react';
import { useAccountState } from '#/core/useAccountState';
import type { Availability, TimeSlot } from './availabilities.host';
import type { Reservation } from './reservations.host';

interface BookingState {
  bookingComplete: boolean;
  /** Whether the slot list offers virtual urgent care as an alternative. */
  enableUrgentCare: boolean;
  isEstablishedPatient: boolean;
  /** A slot is being reserved or booked. */
  loading: boolean;
  reservation: Reservation | undefined;
  reservedAvailability: Availability | undefined;
  reservedTimeSlot: TimeSlot | undefined;
  visitReason: string;
}

const noBooking: BookingState = {
  bookingComplete: false,
  enableUrgentCare: false,
  isEstablishedPatient: false,
  loading: false,
  reservation: undefined,
  reservedAvailability: undefined,
  reservedTimeSlot: undefined,
  visitReason: '',
};

const settersFor = (updateBooking: (changes: Partial<BookingState>) => void) => ({
  updateBooking,
  /** Called when a questionnaire opens, so that no state leaks from an earlier booking. */
  resetBooking: () => updateBooking(noBooking),
  setBookingComplete: (bookingComplete: boolean) => updateBooking({ bookingComplete }),
  setUrgentCareEnabled: (enableUrgentCare: boolean) => updateBooking({ enableUrgentCare }),
  setEstablishedPatient: (isEstablishedPatient: boolean) => updateBooking({ isEstablishedPatient }),
  setVisitReason: (visitReason: string) => updateBooking({ visitReason }),
});

export const AppointmentBookingContext = createContext({ ...noBooking, ...settersFor(() => {}) });

/**
 * Provides the booking in progress. Reserving and booking are in `useBookingSteps`, lazy-loaded with their
 * screens.
 */
export const AppointmentBookingProvider = ({ children }: PropsWithChildren) => {
  const [booking, update] = useAccountState(noBooking);
  const setters = useMemo(() => settersFor(update), [update]);
  const value = useMemo(() => ({ ...booking, ...setters }), [booking, setters]);

  return <AppointmentBookingContext value={value}>{children}</AppointmentBookingContext>;
};

export const useAppointmentBooking = () => use(AppointmentBookingContext);
