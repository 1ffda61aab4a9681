import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { withinTime } from '@wren/device';
import { isAnswerLost } from '../../../queries/errorCode';
import { AppointmentStatus } from '../../../schema/enumerations';
import { forgetVisitLists } from '../forgetVisitLists';
import { appointmentQuery } from '../records/appointments.serviceLayer';
import { cancelAppointment } from './cancelAppointment.serviceLayer';

const LONGEST_CANCELLATION = 30_000;

const isCancelled = async (
  client: ApolloClient,
  appointmentId: number,
  fetchPolicy: 'cache-only' | 'network-only',
) => {
  const { data } = await client.query({ query: appointmentQuery, variables: { appointmentId }, fetchPolicy });
  return data?.patient?.appointment?.appointmentStatus === AppointmentStatus.CANCELLED;
};

const send = (client: ApolloClient, id: number) =>
  client.mutate({
    mutation: cancelAppointment,
    variables: { id },
    update: cache =>
      cache.modify({
        id: cache.identify({ __typename: 'Appointment', appointmentId: id }),
        fields: { appointmentStatus: () => AppointmentStatus.CANCELLED },
      }),
  });

/**
 * Cancels the visit and updates the cache; a refusal throws and changes nothing. If the answer is lost, the visit
 * itself tells whether it was cancelled.
 */
export const useCancelAppointment = (appointmentId: number) => {
  const client = useApolloClient();

  return async () => {
    // An earlier press, before the patient left the visit and returned, may have done it.
    if (await isCancelled(client, appointmentId, 'cache-only')) return;
    try {
      await withinTime(LONGEST_CANCELLATION, send(client, appointmentId));
    } catch (error) {
      const wasDone =
        isAnswerLost(error) &&
        (await withinTime(LONGEST_CANCELLATION, isCancelled(client, appointmentId, 'network-only')).catch(
          () => false,
        ));
      if (!wasDone) throw error;
    } finally {
      await forgetVisitLists();
    }
  };
};
