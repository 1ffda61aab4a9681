/*
 * Checks Oriole's booking endpoint against the slots it draws on. It posts bookings through the
 * app and counts the free slots after each, so it sees both the response and the effect on the
 * world.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { addDays, format } from 'date-fns';
import { app } from '../app';
import { openSlots } from '../careEngine/slots';
import { tokensFor } from '../identity/access';
import { samplePatients } from '../patients/data';
import { worldOf } from '../world';

/**
 * The name must match the one in the request's path below; otherwise the count and the bookings
 * would concern different worlds.
 */
const world = worldOf('schedulers');

test('a slot can be booked once per free provider, and only by patients', async () => {
  const { access_token } = await tokensFor(world, {
    patientId: samplePatients.ben.id,
    policy: 'p',
    clientId: 'c',
  });
  const tomorrow = format(addDays(new Date(), 1), 'MM/dd/yyyy');
  const wanted = { departmentid: '2403', date: tomorrow, starttime: '10:00' };
  // One open slot per free provider at the wanted time.
  const free = () =>
    openSlots(world, { ...wanted, startdate: tomorrow, enddate: tomorrow })?.filter(
      ({ starttime }) => starttime === wanted.starttime,
    ).length;
  const book = async (token: string) => {
    const answer = await app.request('/w/schedulers/pages/oriole-scheduler/visits', {
      method: 'POST',
      headers: { authorization: `Bearer ${token}` },
      body: JSON.stringify(wanted),
    });
    return [answer.status, free()];
  };

  // The steps build on each other: a forged token leaves both slots, two bookings use them up, and
  // a third is refused.
  assert.equal(free(), 2);
  assert.deepEqual(await book('forged'), [401, 2]);
  assert.deepEqual(await book(access_token), [200, 1]);
  assert.deepEqual(await book(access_token), [200, 0]);
  assert.deepEqual(await book(access_token), [409, 0]);
});
