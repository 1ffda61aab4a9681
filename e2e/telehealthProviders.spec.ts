import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { callsOf, openTelehealthAt, refuse } from './telehealth';
import { chooseAddress, expectScreen, expectStep } from './telehealthSteps';
import { expectAccessible, expectNoToast, press, type Steering, startSignedIn, test } from './world';

const { ben } = samplePatients;

const rows = (page: Page) =>
  page.getByRole('button', { name: /(Available now|Available soon|waiting|Offline)$/ });
const expectRows = (page: Page, ...names: string[]) =>
  expect(rows(page)).toHaveText(names.map(name => new RegExp(name)));
const expectArizona = (page: Page) =>
  expectRows(page, 'Raman', 'Oyelaran', 'Quintanilla', 'Ibarra', 'Calloway');
const firstAvailable = (page: Page) => page.getByRole('button', { name: 'See next provider' });

const openList = async (page: Page, world: Steering) => {
  await openTelehealthAt(page, world, ben, 'Dashboard');
  await chooseAddress(page, 'Tempe', /^Tempe/);
  await expectScreen(page, 'Dashboard');
  await page.evaluate("app.jump('TelehealthProviders')");
};

/** Selects a provider whose page loads only after the phone's state. */
const selectOnceStateIsKnown = async (page: Page, world: Steering, provider: RegExp) => {
  await world.traffic.fail('/telehealth/getProviderDetail', { delay: 1000 });
  await press(page, provider);
  await press(page, 'Select provider');
};

test('offline providers are missing, and gender and language narrow the list', async ({ page, world }) => {
  await openList(page, world);
  await expectArizona(page);
  await expect(firstAvailable(page)).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Learn more');
  await expect(page.getByText(/^Evergreen Complete, Bluewater Family Plan, /)).toBeVisible();
  await press(page, 'OK');

  await press(page, 'Show filters');
  await press(page, 'Male');
  await press(page, 'Filter');
  await expectRows(page, 'Oyelaran', 'Ibarra');
  await expect(firstAvailable(page)).toBeHidden();

  await press(page, 'Show filters');
  await page.getByRole('checkbox', { name: 'French' }).click();
  await press(page, 'Filter');
  await expectRows(page, 'Oyelaran');
  await rows(page).click();
  await expectStep(page, 'Marcus Oyelaran');
  expect(await callsOf(world, 'getProviderDetail')).toEqual([['oyelaran', 0]]);
  await page.evaluate("app.jump('TelehealthProviders')");

  await press(page, 'Show filters');
  await press(page, 'Female');
  await press(page, 'Filter');
  await expectStep(page, 'No virtual providers available');
  await press(page, 'Reset filters');
  await expectArizona(page);

  await world.telehealth.takeOffline();
  await press(page, 'Refresh');
  await expectStep(page, 'No virtual providers in your area');
});

test('a phone in another state brings that state’s providers, and never the old state’s', async ({
  page,
  world,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 40.7484, longitude: -73.9857 });
  await openList(page, world);
  const dialog = page.getByRole('dialog', { name: "It seems like you're not in Arizona" });
  await expect(dialog).toBeVisible();
  await expect(page.getByText('Priya Raman', { exact: true })).toBeAttached();
  await page.keyboard.press('Escape');
  await refuse(world, 'getProviders', { times: 1 });
  await press(dialog, 'Use my current location');
  await expect(page.getByText('There was an error fetching the list of providers.')).toBeVisible();
  await expect(dialog).toBeHidden();
  await expect(rows(page)).toHaveCount(0);

  await press(page, 'Try again');
  await expectRows(page, 'Rosenthal', 'Liang', 'Moreau');
  expect((await callsOf(world, 'updateConsumerLocation')).at(-1)).toEqual(['NY']);

  await selectOnceStateIsKnown(page, world, /Rosenthal/);
  await expectScreen(page, 'TelehealthReasonForVisit');
  expect(await world.telehealth.held(ben.email)).toMatchObject({ visitContext: { providerId: 'rosenthal' } });
});

test('a traveller who opens a provider before the phone’s state is known is asked to confirm it', async ({
  page,
  world,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 40.7484, longitude: -73.9857 });
  await world.traffic.fail('/maps/api/geocode/json', { body: { status: 'UNKNOWN_ERROR' } });
  const hasFailed = page.waitForResponse(/geocode.*latlng/);
  await openList(page, world);
  await hasFailed;
  await world.traffic.repair();
  await selectOnceStateIsKnown(page, world, /Raman/);
  await expectStep(page, 'Are you currently in Arizona?');
});

test('a patient abroad isn’t shown the providers of the state that they were last in', async ({
  page,
  world,
}) => {
  await page.addInitScript(() => {
    const [path] = location.pathname.match(/^\/w\/[^/]+/) ?? [];
    const address = { city: 'Toronto', state: '', lat: 43.65, lng: -79.38 };
    localStorage.setItem(`${path}/settings/KOLO::ADDRESS`, JSON.stringify(address));
  });
  await openTelehealthAt(page, world, ben, 'TelehealthProviders');
  await expectStep(page, 'No virtual providers in your area');
});

test('without a position the patient is asked to confirm the state, and "No" leads to another state’s list', async ({
  page,
  world,
}) => {
  await openList(page, world);
  await press(page, /Raman/);
  await press(page, 'Select provider');
  await expectStep(page, 'Are you currently in Arizona?');
  await press(page, 'No, change my location');
  await page.getByRole('textbox', { name: /address/i }).fill('Albany');
  await page.getByRole('button', { name: /^Albany/ }).click();
  await expectScreen(page, 'TelehealthIntro');
  // The question about the provider from Arizona must not come back.
  await press(page, 'Close');
  await expectScreen(page, 'Dashboard');
  await page.evaluate("app.jump('TelehealthProviders')");
  await expectRows(page, 'Rosenthal', 'Liang', 'Moreau');
});

test('the visit is with the provider on the screen, in the state of the list', async ({ page, world }) => {
  await openList(page, world);
  // As for a patient who signed in after the place was chosen.
  await world.telehealth.change(ben.email, { state: 'NY' });
  await world.traffic.fail('/telehealth/getProviderDetail', { silent: true, times: 1 });
  await press(page, /Raman/);
  await expectScreen(page, 'TelehealthProviderDetail');
  await page.evaluate('app.goBack()');
  await expectScreen(page, 'TelehealthProviders');
  await press(page, /Oyelaran/);
  await expectScreen(page, 'TelehealthProviderDetail');
  await page.waitForTimeout(500);
  await world.traffic.repair();
  await press(page, 'Select provider');
  await expectStep(page, 'Are you currently in Arizona?');
  expect(await world.telehealth.held(ben.email)).toMatchObject({
    state: 'AZ',
    visitContext: { providerId: 'oyelaran' },
  });
});

test('a pharmacy in another state doesn’t bring a provider from there', async ({ page, world }) => {
  await openList(page, world);
  await firstAvailable(page).click();
  await expectScreen(page, 'TelehealthReasonForVisit');
  await page.evaluate("app.jump('TelehealthPharmacySearch')");
  // The list of providers, beneath the steps, follows the place.
  await refuse(world, 'getProviders', { times: 1 });
  const hasFailed = page.waitForResponse('**/telehealth/getProviders');
  await press(page, /near Tempe/);
  await page.getByRole('textbox', { name: /address/i }).fill('Albany');
  await page.getByRole('button', { name: /^Albany/ }).click();
  await expectScreen(page, 'TelehealthPharmacySearch');
  await hasFailed;
  await expectNoToast(page, 'There was an error fetching the list of providers.');
  expect((await world.telehealth.held(ben.email)).state).toBe('AZ');
});

test('an expired sign-in renews itself, and the list loads', async ({ page, world }) => {
  await openList(page, world);
  await expectArizona(page);
  await world.telehealth.lapseSignIn(ben.email);
  await world.telehealth.takeOffline(['raman']);
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(rows(page)).toHaveCount(4, { timeout: 10_000 });
  await expectNoToast(page, 'There was an error');
});

test('"Try again" restarts a sign-in that has given up', async ({ page, world }) => {
  await refuse(world, 'loginWithToken');
  await startSignedIn(page, ben, 'dev/app?screen=TelehealthProviders');
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible({ timeout: 15_000 });
  await world.traffic.repair();
  await tryAgain.click();
  await expect(rows(page).first()).toBeVisible();
});
