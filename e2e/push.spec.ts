import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { expectNoToast, openNewApp, openTab, press, type Steering, signIn, signOut, test } from './world';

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

const unheardSignOuts: [name: string, leave: (page: Page, world: Steering) => Promise<void>][] = [
  [
    'a sign-out that the service doesn’t hear of',
    async (page, world) => {
      await world.traffic.fail('deleteRegistrations', { error: { message: 'Down' }, times: 1 });
      await signOut(page);
    },
  ],
  [
    'the end of the session at the identity provider',
    async (page, world) => {
      await world.identity.refuseRefreshes();
      await world.identity.withdrawAccessTokens();
      await openTab(page, 'My account');
      await press(page, 'Notifications');
    },
  ],
];

for (const [name, leave] of unheardSignOuts) {
  test(`${name} ends the notifications, until somebody signs in`, async ({
    page,
    context,
    world,
    expectProblem,
  }) => {
    const registrations = () => world.notifications.registrations();
    expectProblem(/status of 40[01]/);
    await context.grantPermissions(['notifications']);
    await openNewApp(page);
    await signIn(page, ben);
    await expect.poll(registrations).toHaveLength(1);
    await leave(page, world);
    await expect(page.getByText('Sign in to your account')).toBeVisible();
    await world.identity.refuseRefreshes(false);

    await signIn(page, maximiliana);
    // His registration is still there, but the phone has a new token.
    await expect.poll(registrations).toHaveLength(2);
    await world.notifications.push(ben.email, { body: 'A message for Ben' });
    await world.notifications.push(maximiliana.email, { body: 'A message for Maximiliana' });
    await expect(page.getByText('A message for Maximiliana')).toBeVisible({ timeout: 10_000 });
    await expectNoToast(page, 'A message for Ben');
  });
}
