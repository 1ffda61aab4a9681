/*
 * Decides which buttons a visit offers and how they share the space. Form eligibility is worked
 * out first because the join rule takes it as input; if both actions apply, joining is primary and
 * the forms are secondary.
 */
import { AppContextType, useApp } from '../../../contract';
import { AppointmentStatus } from '../../../schema/enumerations';
import type { Appointment } from '../records/Appointment';
import { isVideoVisit, isVirtualJoinEligible } from '../rules/visitTimes';
import { CheckInButton } from './CheckInButton';
import { JoinVideoButton } from './JoinVideoButton';

/** The visit's current actions: join it, fill in its forms, or both. */
export const ActionButton = ({ appointment }: { appointment: Appointment }) => {
  const { appContext } = useApp();
  const { appointmentId, departmentId, onlineCheckInEligibility, startDateTime, visitType } = appointment;

  // Eligibility must be exactly true, so null or undefined hides the forms. The clock is read at
  // render, so passing the start time changes nothing until the next render.
  const hasForms = onlineCheckInEligibility?.isEligible === true && new Date() < new Date(startDateTime);
  const canJoin = isVirtualJoinEligible({
    isOnlineCheckInEligible: hasForms,
    visitType,
    startDateTime,
    appContext,
  });
  const offersForms = hasForms && appContext === AppContextType.kestrel;

  // A cancelled visit offers nothing, even if the time rules would allow it.
  if (appointment.appointmentStatus === AppointmentStatus.CANCELLED || !(canJoin || offersForms)) return null;
  return (
    <>
      {canJoin && <JoinVideoButton appointmentId={appointmentId} />}
      {offersForms && (
        <CheckInButton
          appointmentId={appointmentId}
          departmentId={departmentId}
          buttonVariant={canJoin ? 'secondary' : 'primary'}
          displayVideoInfoBox={!canJoin && isVideoVisit(appointment)}
        />
      )}
    </>
  );
};
