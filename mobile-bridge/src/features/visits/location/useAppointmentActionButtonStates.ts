import { AppContextType, useApp } from '../../../contract';
import type { Appointment } from '../records/Appointment';
import { useAppointmentStates } from '../rules/visitTimes';

export const useAppointmentActionButtonStates = (appointment: Appointment) => {
  const { appContext } = useApp();
  const { isCancelled, isInOffice, isInThePast, isUpcoming } = useAppointmentStates(appointment);
  return {
    getDirectionsButtonIsVisible: isUpcoming && isInOffice && !isCancelled,
    callButtonIsVisible: Boolean(appointment.department?.phone) && !isInThePast,
    scheduleButtonIsVisible: appContext === AppContextType.wren && (isCancelled || isInThePast),
  };
};
