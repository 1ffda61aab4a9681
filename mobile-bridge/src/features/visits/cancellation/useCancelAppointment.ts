import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { withinTime } from '@wren/device';
import { sendOnce } from '@wren/mobile-ui';
import { AppointmentStatus } from '../../../schema/enumerations';
import { forgetVisitLists, reloadVisitLists } from '../forgetVisitLists';
import { appointmentQuery } from '../records/appointments.serviceLayer';
import { cancelAppointment } from './cancelAppointment.serviceLayer';

const LONGEST_CANCELLATION = 30_000;

/** Resolves with nothing if the visit isn't cancelled. */
const findCancelled = async (client: ApolloClient, appointmentId: number) => {
  try {
    const { data } = await client.query({
      query: appointmentQuery,
      variables: { appointmentId },
      fetchPolicy: 'network-only',
      errorPolicy: 'none',
    });
    return data?.patient?.appointment?.appointmentStatus === AppointmentStatus.CANCELLED || undefined;
  } finally {
    await reloadVisitLists();
  }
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

/** Cancels the visit and updates the cache. Rejects if it isn't cancelled, or if nobody can tell. */
export const useCancelAppointment = (appointmentId: number) => {
  const client = useApolloClient();

  return () =>
    sendOnce(`cancel visit ${appointmentId}`, {
      send: async () => {
        await withinTime(LONGEST_CANCELLATION, send(client, appointmentId));
        await forgetVisitLists();
        return true;
      },
      find: () => findCancelled(client, appointmentId),
      // The practice may have cancelled it, and then refuses to do it again.
      isOpen: () => true,
    });
};
