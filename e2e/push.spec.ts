import { expect } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openNewApp, signIn, signOut, test } from './world';

const { ben, maximiliana } = samplePatients;

test('shows notifications to the patient who is signed in, and to nobody else', async ({
  page,
  context,
  world,
}) => {
  await context.grantPermissions(['notifications']);
  await openNewApp(page);
  for (const [patient, other] of [
    [ben, maximiliana],
    [maximiliana, ben],
  ]) {
    await signIn(page, patient);
    const tell = () =>
      world.notifications.push(patient.email, { body: `A message for ${patient.firstName}` });
    await expect.poll(tell).toBe(1);
    // The "notifications enabled" toast shows first.
    await expect(page.getByText(`A message for ${patient.firstName}`)).toBeVisible({ timeout: 10_000 });
    expect(await world.notifications.push(other.email, { body: 'Not for this phone' })).toBe(0);

    await signOut(page);
    await expect(page.getByText('Sign in to your account')).toBeVisible();
    expect(await world.notifications.registrations()).toEqual([]);
  }
});

test('a sign-out that the service doesn’t hear of ends the notifications, until somebody signs in', async ({
  page,
  context,
  world,
}) => {
  const registrations = () => world.notifications.registrations();
  await context.grantPermissions(['notifications']);
  await openNewApp(page);
  await signIn(page, ben);
  await expect.poll(registrations).toHaveLength(1);
  await world.traffic.fail('deleteRegistrations', { error: { message: 'Down' }, times: 1 });
  await signOut(page);
  await expect(page.getByText('Sign in to your account')).toBeVisible();

  await signIn(page, maximiliana);
  // His registration is still there, but the phone has a new token.
  await expect.poll(registrations).toHaveLength(2);
  await world.notifications.push(maximiliana.email, { body: 'A message for Maximiliana' });
  await expect(page.getByText('A message for Maximiliana')).toBeVisible({ timeout: 10_000 });
});
