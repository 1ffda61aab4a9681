import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openTelehealthAt, storeCard } from './telehealth';
import { chooseAddress, field } from './telehealthSteps';
import { APP_GRANT, press, type Steering, test } from './world';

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

const visitStep = (screen: string, call: string, fillIn: (page: Page) => Promise<unknown>): Change => ({
  name: screen,
  open: async (page, world) => {
    await openTelehealthAt(page, world, ben, 'Dashboard');
    await page.evaluate(`app.jump('${screen}')`);
    await fillIn(page);
  },
  button: 'Continue',
  request: `/telehealth/${call}`,
  notice: 'Your last answer for the video visit couldn’t be saved.',
});

const changes: Change[] = [
  visitStep('TelehealthReasonForVisit', 'setReasonForVisit', page => field(page, 'Reason').fill('A cough')),
  visitStep('TelehealthAllergies', 'updateAllergies', page =>
    page.getByRole('checkbox', { name: 'Aspirin' }).click(),
  ),
  visitStep('TelehealthCallbackNumber', 'updateCallbackNumber', page =>
    field(page, 'Phone number').fill('6025550199'),
  ),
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
