import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openTelehealthAt, storeCard } from './telehealth';
import { chooseAddress, field } from './telehealthSteps';
import { APP_GRANT, openTab, press, type Steering, startSignedIn, test } from './world';

const { ben, maximiliana } = samplePatients;

/** Milliseconds until the service answers a change. */
const LATE = 1500;

interface Change {
  name: string;
  /** Opens the step from which the change is sent, and fills it in. */
  open: (page: Page, world: Steering) => Promise<unknown>;
  button: string | RegExp;
  /** The request, as the sandbox logs it. */
  request: string;
  /** What somebody who has left reads after a failure. */
  notice: string | RegExp;
}

const visitStep = (
  name: string,
  screen: string,
  call: string,
  fillIn: (page: Page) => Promise<unknown>,
): Change => ({
  name,
  open: async (page, world) => {
    await openTelehealthAt(page, world, ben, 'Dashboard');
    await page.evaluate(`app.jump('${screen}')`);
    await fillIn(page);
  },
  button: 'Continue',
  request: `/telehealth/${call}`,
  notice: 'Your last answer for the video visit couldn’t be saved.',
});

const pressAll = async (page: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) await page.getByRole('button', { name }).first().click();
};

const openMessages = async (page: Page, patient: { email: string }) => {
  await startSignedIn(page, patient, 'dev/app');
  await openTab(page, 'Messages');
};

/** The telehealth vendor's mailbox. */
const openMailbox = async (page: Page, world: Steering) => {
  await world.analytics.setSwitches({ messaging_enabled: 'legacy' });
  await openMessages(page, maximiliana);
};

const changes: Change[] = [
  visitStep('the reason for a video visit', 'TelehealthReasonForVisit', 'setReasonForVisit', page =>
    field(page, 'Reason').fill('A cough'),
  ),
  visitStep('allergies', 'TelehealthAllergies', 'updateAllergies', page =>
    page.getByRole('checkbox', { name: 'Aspirin' }).click(),
  ),
  visitStep('a number to call back', 'TelehealthCallbackNumber', 'updateCallbackNumber', page =>
    field(page, 'Phone number').fill('6025550199'),
  ),
  {
    name: 'a new message',
    open: async page => {
      await openMessages(page, maximiliana);
      await pressAll(page, 'New message', /^Message my provider/, /^Theodore/, /^2400 East Camelback Road/);
      await page.locator('textarea:visible').fill('Is this dose right?');
    },
    button: 'Send message',
    request: 'SEND_NEW_MESSAGE',
    notice: /^Your message to Theodore.* failed to send/,
  },
  {
    name: 'a reply',
    open: async page => {
      await openMessages(page, ben);
      await pressAll(page, /Welcome/);
      await page.getByPlaceholder('Type your message...').fill('Thank you');
    },
    button: 'Send',
    request: 'REPLY_TO_MESSAGE',
    notice: /^Your message to Amara.* failed to send/,
  },
  {
    name: 'a refill request',
    open: async page => {
      await openMessages(page, maximiliana);
      await pressAll(page, 'New message', /^Request a prescription refill/, /^Amara/, /\(s\)/);
    },
    button: 'Submit request',
    request: 'SEND_NEW_MESSAGE',
    notice: /^Your refill request for .* failed to send/,
  },
  {
    name: 'a message to the vendor',
    open: async (page, world) => {
      await openMailbox(page, world);
      await pressAll(page, 'Compose message', /Priya Raman/, 'Follow-up Question');
      await field(page, 'Subject').fill('The fever');
      await page.locator('textarea').fill('It has gone down.');
    },
    button: 'Send message',
    request: '/telehealth/sendMessage',
    notice: /^Your message to Priya Raman was not sent\./,
  },
  {
    name: 'a reply to the vendor',
    open: async (page, world) => {
      await openMailbox(page, world);
      await pressAll(page, /Your visit summary/, 'Reply');
      await page.locator('textarea').fill('Thank you');
    },
    button: 'Send message',
    request: '/telehealth/sendReply',
    notice: /^Your message to Priya Raman was not sent\./,
  },
  {
    name: 'the preferred pharmacy',
    open: async page => {
      await startSignedIn(page, maximiliana, 'dev/app');
      await openTab(page, 'My health');
      await pressAll(page, 'Medications', /^My pharmacy/, 'Change preferred pharmacy');
      await page.getByPlaceholder('Search pharmacies').fill('saguaro');
      await pressAll(page, /^Saguaro/);
    },
    button: 'Set as preferred pharmacy',
    request: 'SET_DEFAULT_PHARMACY',
    notice: 'Your preferred pharmacy couldn’t be changed. Please try again.',
  },
  {
    name: 'the cancellation of a visit',
    open: async page => {
      await startSignedIn(page, ben, 'dev/app');
      await pressAll(page, /^Thu|9:30 am/i, 'Cancel visit');
    },
    button: 'Yes, cancel visit',
    request: 'CANCEL_APPOINTMENT',
    notice: /We couldn't cancel your appointment/,
  },
];

const here = (page: Page) => page.evaluate('app.currentScreen()');
const goBack = (page: Page) => page.evaluate('app.goBack()');
const refusalOf = (request: string) =>
  request.startsWith('/telehealth')
    ? { body: { error: { code: 'REFUSED', message: 'Down' } } }
    : { error: { message: 'Down' } };

for (const { name, open, button, request, notice } of changes) {
  test(`${name}: pressed twice, left, failed after leaving, and another patient signs in`, async ({
    page,
    world,
  }) => {
    test.slow();
    await open(page, world);
    const step = await here(page);
    await world.traffic.fail(request, { delay: LATE, times: 1 });
    await press(page, button);
    await page.getByRole('button', { name: button, exact: true }).dispatchEvent('click');
    await goBack(page);
    await expect(page.getByText('Finishing…')).toBeVisible();
    await expect.poll(() => here(page)).not.toBe(step);
    const screenBehind = await here(page);
    expect(await world.traffic.requests(request)).toHaveLength(1);

    await open(page, world);
    await world.traffic.fail(request, { delay: LATE, times: 1, ...refusalOf(request) });
    await press(page, button);
    await goBack(page);
    await expect(page.getByText(notice)).toBeVisible();
    expect(await here(page)).toBe(screenBehind);

    await open(page, world);
    await world.traffic.fail(request, { delay: LATE, times: 1, ...refusalOf(request) });
    await press(page, button);
    const { access_token, refresh_token } = await world.identity.issueTokens(maximiliana.email, APP_GRANT);
    await page.evaluate(`app.signIn('${access_token}', '${refresh_token}')`);
    await expect.poll(() => here(page)).toBe('Dashboard');
    await page.waitForTimeout(LATE);
    await expect(page.getByText(notice)).toHaveCount(0);
    expect(await here(page)).toBe('Dashboard');
  });
}

test('no prescription goes to a pharmacy that the patient has turned down', async ({ page, world }) => {
  const pharmacyOf = async () => (await world.telehealth.held(maximiliana.email)).pharmacy?.name;
  const onFile = await pharmacyOf();
  await openTelehealthAt(page, world, maximiliana, 'Dashboard');
  await chooseAddress(page, 'Tempe', /^Tempe/);
  await expect.poll(() => here(page)).toBe('Dashboard');
  await page.evaluate("app.jump('TelehealthPharmacy')");
  await press(page, 'Another pharmacy');
  await world.traffic.fail('/telehealth/updatePharmacy', { delay: LATE, times: 1 });
  await press(page, /Northstar Drugs 85281/);
  await goBack(page);
  await page.getByRole('button', { name: /^Copper State Pharmacy/ }).click();
  await expect.poll(() => here(page)).toBe('TelehealthCallbackNumber');
  await expect.poll(() => world.traffic.requests('/telehealth/updatePharmacy')).toHaveLength(2);
  expect(await pharmacyOf()).toBe(onFile);
});

test('a visit whose patient leaves while it starts is cancelled, or offered for rejoining', async ({
  page,
  world,
}) => {
  await storeCard(world, ben);
  const startAndExit = async () => {
    await openTelehealthAt(page, world, ben, 'TelehealthVisitCost');
    await page.getByRole('checkbox', { name: /^I (certify|acknowledge and agree)/ }).click();
    await world.traffic.fail('/telehealth/joinWaitingRoom', { delay: LATE, times: 1 });
    await press(page, 'Start visit');
    await press(page, 'Close');
    await press(page, 'Yes, exit');
    await expect.poll(() => here(page)).toBe('Dashboard');
  };
  await startAndExit();
  await expect.poll(() => world.traffic.requests('/telehealth/cancelVisit')).toHaveLength(1);
  expect((await world.telehealth.held(ben.email)).openVisit).toBeUndefined();
  await expect(page.getByTitle('Video visit')).toHaveCount(0);

  await world.traffic.fail('/telehealth/cancelVisit', { ...refusalOf('/telehealth/cancelVisit'), times: 1 });
  await startAndExit();
  await expect(
    page.getByText('We couldn’t cancel the visit that was starting. It may still be open.'),
  ).toBeVisible();
  await expect.poll(() => here(page)).toBe('TelehealthRejoinActiveVisit');
});
