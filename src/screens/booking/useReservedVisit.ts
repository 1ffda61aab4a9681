import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { errorToast } from '#/core/toasts';
import { useAppointmentBooking, useToasts } from '#/hooks';

/** The visit being booked. If any of its data is missing, leaves the screen and shows this message. */
export const useReservedVisit = (missingInformation: string) => {
  const navigation = useNavigation();
  const { showToast } = useToasts();
  const { reservation, reservedAvailability, reservedTimeSlot, visitReason } = useAppointmentBooking();
  const visit =
    reservation && reservedAvailability && reservedTimeSlot && visitReason
      ? { provider: reservedAvailability.providerDetails, slot: reservedTimeSlot, visitReason }
      : undefined;
  const mustLeave = useIsFocused() && !visit;

  const leave = useEffectEvent(() => {
    navigation.dispatch(StackActions.popToTop());
    showToast(errorToast(missingInformation));
  });
  useEffect(() => {
    if (mustLeave) leave();
  }, [mustLeave]);

  return visit;
};

export type ReservedVisit = NonNullable<ReturnType<typeof useReservedVisit>>;
