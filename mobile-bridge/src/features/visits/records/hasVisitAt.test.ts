import type { ApolloClient } from '@apollo/client';
import { hasVisitAt } from './hasVisitAt';

const visit = { startDateTime: '2026-03-02T20:00:00Z', provider: { lastName: 'Raman' } };
const client = { query: async () => ({ data: { patient: { appointments: [visit] } } }) };

test.each([
  ['the visit that was booked', '2026-03-02T15:00:00-05:00', 'Raman', true],
  ['another provider’s visit at the same time', '2026-03-02T15:00:00-05:00', 'Villanueva', false],
  ['the provider’s visit at another time', '2026-03-02T16:00:00-05:00', 'Raman', false],
])('after a lost response, %s is told from others', async (_, start, lastName, isBooked) => {
  expect(await hasVisitAt(client as unknown as ApolloClient, new Date(start), lastName)).toBe(isBooked);
});
