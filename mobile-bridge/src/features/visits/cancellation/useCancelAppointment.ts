import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { withinTime } from '@wren/device';
import { AppointmentStatus } from '../../../schema/enumerations';
import { forgetVisitLists, reloadVisitLists } from '../forgetVisitLists';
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
 * Cancels the visit and updates the cache. Throws only if the visit isn't cancelled: the answer may be lost, and after
 * that the service refuses a second try.
 */
export const useCancelAppointment = (appointmentId: number) => {
  const client = useApolloClient();

  return async () => {
    // An earlier press, before the patient left the visit and returned, may have done it.
    if (await isCancelled(client, appointmentId, 'cache-only')) return;
    try {
      await withinTime(LONGEST_CANCELLATION, send(client, appointmentId));
      await forgetVisitLists();
    } catch (error) {
      const lookUp = isCancelled(client, appointmentId, 'network-only');
      const wasDone = await withinTime(LONGEST_CANCELLATION, lookUp).catch(() => false);
      await reloadVisitLists();
      if (!wasDone) throw error;
    }
  };
};
