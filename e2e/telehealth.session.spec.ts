import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { turnUnlockOn } from './lock';
import { callsOf, openTelehealthAt, refuse, storeCard, visitPage } from './telehealth';
import {
  addBiometrics,
  expectAccessible,
  expectHome,
  goAwayFor,
  openTab,
  press,
  signIn,
  signOut,
  startSignedIn,
  test,
} from './world';

const { ben, maximiliana } = samplePatients;

const heading = (within: Pick<Page, 'getByRole'>, name: string) => within.getByRole('heading', { name });
const offer = (page: Page) => heading(page, 'You have a visit in progress');
const pressInVisit = (page: Page, name: string) => visitPage(page).getByRole('button', { name }).click();
const pressVirtualCare = (page: Page) => press(page, /Virtual urgent care/);
const errorToast = (page: Page) => page.getByText('Something went wrong, please try again.');

/** Resolves once the app has reloaded and checked for an open visit. */
const reload = (page: Page) => Promise.all([page.waitForResponse('**/findActiveVisit'), page.reload()]);

test('a visit that was left open resumes in the waiting room, and after another reload in the visit', async ({
  page,
  world,
}) => {
  await world.telehealth.leaveVisitOpen(ben.email, 'waitingRoom', {
    providerId: 'quintanilla',
    reason: 'A <b>sore</b> throat',
  });
  await refuse(world, 'findActiveVisit', { times: 1 });
  await startSignedIn(page, ben);
  await expect(offer(page)).toBeVisible();
  await expect(page.getByText('Daniela Quintanilla-Beauchamp')).toBeVisible();
  await expect(page.getByText('3 waiting')).toBeVisible();
  await expectAccessible(page);

  await refuse(world, 'joinWaitingRoom', { code: 'BUSY', times: 1 });
  await press(page, 'Rejoin visit');
  await expect(page.getByText('Something went wrong with your visit.')).toBeVisible();
  await press(page, 'Rejoin visit');
  await expect(visitPage(page).getByText('A <b>sore</b> throat')).toBeVisible();
  await pressInVisit(page, 'Provider joins');
  await expect(heading(visitPage(page), 'Visit in progress')).toBeVisible();

  await page.reload();
  await press(page, 'Rejoin visit');
  await pressInVisit(page, 'End visit');
  await expectHome(page);
  await expect(offer(page)).toBeHidden();

  expect(await callsOf(world, 'rejoinVisit')).toHaveLength(1);
  expect(await world.telehealth.held(ben.email)).toMatchObject({
    endedVisits: [{ outcome: 'finished' }],
    contacts: [{ name: 'Daniela Quintanilla-Beauchamp' }],
  });
  expect(JSON.stringify(await world.traffic.requests('/crash-log'))).toContain('"name":"BUSY"');
});

test('a visit is cancelled only after a confirmation, and then not offered again', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 504/);
  await world.telehealth.leaveVisitOpen(ben.email, 'waitingRoom');
  await startSignedIn(page, ben);
  await press(page, 'Cancel visit');
  await press(page, 'No, keep it');
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await callsOf(world, 'cancelVisit')).toEqual([]);

  // The vendor never hears of it. The visit is offered again once the vendor answers.
  await world.traffic.fail('/telehealth/cancelVisit', { status: 504, times: 1 });
  await world.traffic.fail('/telehealth/findActiveVisit', { status: 504, times: 2 });
  await press(page, 'Cancel visit');
  await press(page, 'Yes, cancel visit');
  await expectHome(page);
  await expect(offer(page)).toBeVisible();

  await refuse(world, 'cancelVisit', { times: 1 });
  await press(page, 'Cancel visit');
  await press(page, 'Yes, cancel visit');
  await expect(page.getByText('We couldn’t cancel your visit.')).toBeVisible();
  await expect(offer(page)).toBeHidden();

  await page.reload();
  // The vendor responds, but the visit is still open.
  await world.traffic.fail('/telehealth/cancelVisit', { body: { result: false }, times: 1 });
  await press(page, 'Cancel visit');
  await press(page, 'Yes, cancel visit');
  await expect(page.getByText('We couldn’t cancel your visit.')).toBeVisible();
  await press(page, 'Cancel visit');
  await press(page, 'Yes, cancel visit');
  await expect(offer(page)).toBeHidden();
  await reload(page);
  await pressVirtualCare(page);
  await expect(heading(page, 'Terms of Use')).toBeVisible();
  expect((await world.telehealth.held(ben.email)).openVisit).toBeUndefined();
});

test('the question whether to cancel a visit goes once the visit has ended by itself', async ({
  page,
  world,
}) => {
  await world.telehealth.leaveVisitOpen(ben.email, 'waitingRoom');
  await startSignedIn(page, ben);
  await press(page, 'Cancel visit');
  await expect(page.getByRole('dialog')).toBeVisible();
  await world.telehealth.raise(ben.email, { eventName: 'canceled' });
  await expectHome(page);
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('the lock covers the waiting room, and a provider who declines leads home', async ({ page, world }) => {
  const { recognise } = await addBiometrics(page);
  await page.clock.install();
  await openTelehealthAt(page, world, ben, 'AccountSettings');
  await turnUnlockOn(page, ben);
  await world.telehealth.leaveVisitOpen(ben.email, 'waitingRoom');
  await page.reload();
  await press(page, 'Rejoin visit');
  const waitingRoom = heading(visitPage(page), 'Waiting room');
  await expect(waitingRoom).toBeVisible();

  await recognise(false);
  await goAwayFor(page, '05:01');
  await expect(heading(page, 'Welcome to')).toBeVisible();
  await expect(page.locator('iframe[title="Video visit"]')).toBeHidden();
  await recognise(true);
  await press(page, 'Sign in');
  await expect(waitingRoom).toBeVisible();

  await pressInVisit(page, 'Provider declines');
  await expect(page.getByRole('dialog', { name: 'The provider can’t see you right now.' })).toBeVisible();
  await press(page, 'OK');
  await expectHome(page);
  await expect(offer(page)).toBeHidden();
});

test('a waiting room that would open behind the lock is offered after unlocking', async ({ page, world }) => {
  const { recognise } = await addBiometrics(page);
  await page.clock.install();
  await storeCard(world, ben);
  await openTelehealthAt(page, world, ben, 'AccountSettings');
  await turnUnlockOn(page, ben);
  await page.evaluate("app.jump('TelehealthVisitCost')");
  await page.getByRole('checkbox', { name: /^I (certify|acknowledge and agree)/ }).click();
  await world.traffic.fail('/telehealth/joinWaitingRoom', { silent: true });
  const hasJoined = page.waitForResponse('**/telehealth/joinWaitingRoom');
  await press(page, 'Start visit');
  await expect.poll(() => callsOf(world, 'joinWaitingRoom')).toHaveLength(1);

  await recognise(false);
  await goAwayFor(page, '05:01');
  await world.traffic.repair();
  await hasJoined;
  await recognise(true);
  await press(page, 'Sign in');
  await expect(offer(page)).toBeVisible();
  await expect(page.locator('iframe[title="Video visit"]')).toBeHidden();
});

test('a vendor event closes the waiting room and is shown to the patient', async ({ page, world }) => {
  await world.telehealth.leaveVisitOpen(ben.email, 'waitingRoom');
  await startSignedIn(page, ben);
  await press(page, 'Rejoin visit');
  await expect(heading(visitPage(page), 'Waiting room')).toBeVisible();
  await world.telehealth.raise(ben.email, { eventName: 'paymentMethodDeclined' });
  await expect(page.getByRole('dialog', { name: 'Your card was declined.' })).toBeVisible();
  await press(page, 'OK');
  await expectHome(page);
});

test('a press waits for a slow sign-in to the vendor, and an expired one renews itself', async ({
  page,
  world,
}) => {
  await world.traffic.fail('createAmWellAuthToken', { delay: 2000, times: 2 });
  await startSignedIn(page, ben);
  await pressVirtualCare(page);
  await expect(heading(page, 'Terms of Use')).toBeVisible();

  await reload(page);
  await world.telehealth.lapseSignIn(ben.email);
  // The call that finds the sign-in expired fails, whether it is this press or the unread poll.
  await expect(async () => {
    await pressVirtualCare(page);
    await expect(heading(page, 'Terms of Use')).toBeVisible({ timeout: 3000 });
  }).toPass();
});

test('a second patient whom the vendor refuses gets nothing of the first one’s', async ({ page, world }) => {
  await openTelehealthAt(page, world, maximiliana, 'Dashboard');
  await world.telehealth.leaveVisitOpen(maximiliana.email, 'waitingRoom');
  await signOut(page);
  await refuse(world, 'loginWithToken');
  await openTab(page, 'Home');
  await signIn(page, ben);
  await world.telehealth.raise(maximiliana.email, { eventName: 'paymentMethodDeclined' });
  await pressVirtualCare(page);
  await expect(errorToast(page)).toBeVisible({ timeout: 12_000 });
  await expect(offer(page)).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await callsOf(world, 'getOutstandingDisclaimer')).toEqual([]);
  expect(await callsOf(world, 'findActiveVisit')).toHaveLength(1);

  // The sign-in has given up by now, and the next press restarts it.
  await world.traffic.repair();
  await pressVirtualCare(page);
  await expect(heading(page, 'Terms of Use')).toBeVisible();
});
