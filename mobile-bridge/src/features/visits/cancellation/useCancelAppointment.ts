import { useMutation } from '@apollo/client/react';
import type { CancelAppointmentMutationVariables } from '../../../queries/serviceLayer.generated';
import { AppointmentStatus } from '../../../schema/enumerations';
import { forgetVisitLists } from '../forgetVisitLists';
import { cancelAppointment } from './cancelAppointment.serviceLayer';

/** Cancels a visit and updates the cache; a refusal throws and changes nothing. */
export const useCancelAppointment = ({ variables }: { variables: CancelAppointmentMutationVariables }) => {
  const [send, { loading }] = useMutation(cancelAppointment, {
    variables,
    update: cache =>
      cache.modify({
        id: cache.identify({ __typename: 'Appointment', appointmentId: variables.id }),
        fields: { appointmentStatus: () => AppointmentStatus.CANCELLED },
      }),
  });

  const cancel = async () => {
    await send();
    await forgetVisitLists();
  };
  return [cancel, { loading }] as const;
};
