import assert from 'node:assert/strict';
import { test } from 'node:test';
import { app } from '../app';
import { tokensFor } from '../identity/access';
import { patientWithEmail, samplePatients } from '../patients/data';
import { worldOf } from '../world';
import { addVisit, visitsOf } from './data';

const world = worldOf('visits');
const { ben, maximiliana } = samplePatients;
const patientOf = ({ email }: { email: string }) => patientWithEmail(world, email)!;
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

const ask = async (who: { id: string; email: string }, query: string) => {
  const { access_token } = await tokensFor(world, { patientId: who.id, policy: 'p', clientId: 'c' });
  const answer = await app.request('http://localhost/w/visits/service-layer/graphql', {
    method: 'POST',
    headers: {
      authorization: `Bearer ${access_token}`,
      'x-app-key': 'key',
      'content-type': 'application/json',
    },
    body: JSON.stringify({ query }),
  });
  return answer.json();
};

const list = async (who: { id: string; email: string }, wanted: string) => {
  const { data } = await ask(who, `{ patient { appointments(${wanted}) { appointmentId startDateTime } } }`);
  return data.patient.appointments as { appointmentId: number; startDateTime: string }[];
};

test('a list has only past or only upcoming visits, sorted and limited', async () => {
  const upcoming = await list(maximiliana, 'showPast: false, sortOrder: "asc"');
  const past = await list(maximiliana, 'showPast: true, sortOrder: "desc", limit: 20');
  const times = (visits: { startDateTime: string }[]) =>
    visits.map(({ startDateTime }) => Date.parse(startDateTime));
  assert.deepEqual(
    times(upcoming),
    times(upcoming).toSorted((one, other) => one - other),
  );
  assert.deepEqual(
    times(past),
    times(past).toSorted((one, other) => other - one),
  );
  assert.equal(past.length, 20);
  assert.ok(times(past)[0] < Date.now() && times(upcoming)[0] > Date.now());
});

test('a cancelled visit leaves the list, and only a future one can be cancelled', async () => {
  const { appointmentId } = addVisit(patientOf(ben), { startDateTime: inHours(5) });
  const cancel = () =>
    ask(ben, `mutation { appointment { cancelAppointment(appointmentId: ${appointmentId}) { status } } }`);
  const isListed = async (wanted: string) =>
    (await list(ben, wanted)).some(visit => visit.appointmentId === appointmentId);

  assert.ok(await isListed('showPast: false'));
  assert.equal((await cancel()).data.appointment.cancelAppointment.status, 'CANCELLED');
  assert.ok(!(await isListed('showPast: false')));
  assert.ok(await isListed('showPast: false, showCancelled: true'));
  assert.equal((await cancel()).errors[0].extensions.status_code, 409);
});

test('links work only for their own visit, and the forms can be filled in once', async () => {
  const { appointmentId } = addVisit(patientOf(ben), {
    startDateTime: inHours(1),
    visitType: 'VIRTUAL',
    onlineCheckInEligibility: { isEligible: true, checkInStatus: 'NOT_STARTED' },
  });
  const askForms = () =>
    ask(
      ben,
      `mutation { appointment { generateOnlineCheckInUrl(appointmentId: ${appointmentId}, departmentId: 101) { url } } }`,
    );
  const { url } = (await askForms()).data.appointment.generateOnlineCheckInUrl;
  const { data } = await ask(
    ben,
    `{ patient { appointmentTelehealthDeepLink(appointmentId: ${appointmentId}) { deepLink } } }`,
  );
  const { deepLink } = data.patient.appointmentTelehealthDeepLink;

  assert.match(await (await app.request(url)).text(), /Submit forms/);
  assert.match(await (await app.request(deepLink)).text(), /Amara Lindqvist will be with you/);
  assert.equal((await app.request(url.replace('check-in', 'video-visit'))).status, 410);
  assert.match(await (await app.request(url, { method: 'POST' })).text(), /forms are complete/);
  assert.equal((await askForms()).errors[0].extensions.status_code, 409);
  assert.equal(visitsOf(patientOf(ben)).at(-1)?.onlineCheckInEligibility.checkInStatus, 'COMPLETED');
});
