import type { ApolloClient } from '@apollo/client';
import { addDays, format } from 'date-fns';
import { APPOINTMENTS_LIMIT } from './Appointment';
import { appointmentsQuery } from './appointments.serviceLayer';

const dayNear = (moment: Date, days: number) => format(addDays(moment, days), 'yyyy-MM-dd');

/** Asks the service whether the patient has a visit with this provider that starts then. Rejects if it can't tell. */
export const hasVisitAt = async (client: ApolloClient, start: Date, lastName: string) => {
  const { data } = await client.query({
    query: appointmentsQuery,
    fetchPolicy: 'no-cache',
    errorPolicy: 'none',
    variables: {
      cacheRefresh: true,
      limit: APPOINTMENTS_LIMIT,
      showCancelled: false,
      showPast: false,
      sortOrder: 'asc',
      // The practice may be in another time zone.
      startDate: dayNear(start, -1),
      endDate: dayNear(start, 1),
    },
  });
  const visits = data?.patient?.appointments ?? [];
  return visits.some(
    ({ provider, startDateTime }) =>
      Date.parse(startDateTime) === start.getTime() &&
      (provider?.lastName ?? '').toLowerCase() === lastName.toLowerCase(),
  );
};
