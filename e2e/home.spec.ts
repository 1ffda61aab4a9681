import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import {
  addBiometrics,
  button,
  expectAccessible,
  expectHome,
  heading,
  openNewApp,
  openTab,
  skipSignIn,
  startSignedIn,
  test,
} from './world';

const { ben, maximiliana } = samplePatients;

const address = (page: Page) => page.getByRole('textbox', { name: 'Enter an address or zip code' });

/** Opens "Set Location" from the home tab. */
const openPlaces = (page: Page) => button(page, /^Set location/).click();

const choosePlace = async (page: Page, text: string, suggestion: string) => {
  await address(page).fill(text);
  await button(page, suggestion).click();
};

test('a guest enters their location, and chooses another place later', async ({ page, context }) => {
  await openNewApp(page);
  await skipSignIn(page);
  await expect(button(page, 'Set location (Phoenix)')).toBeVisible();
  await expectAccessible(page);

  await openPlaces(page);
  await expect(button(page, 'Phoenix, AZ, USA')).toBeVisible();
  await expect(button(page, 'Use current location')).toHaveCount(0);
  await button(page, 'Clear address').click();
  await button(page, 'Use current location').click();
  await expect(page.getByText('Please enable location access in your settings.')).toBeVisible();
  await address(page).fill('Nowhere at all');
  await expect(page.getByText('Unable to find a matching address! Please try again.')).toBeVisible();
  await expectAccessible(page);
  await choosePlace(page, 'camelback', '7014 East Camelback Road, Scottsdale, AZ, USA');
  // Long names are truncated.
  await expect(button(page, 'Set location (7014 East Camelbac)')).toBeVisible();

  await page.reload();
  await button(page, 'Skip for now').click();
  await expect(button(page, 'Set location (7014 East Camelbac)')).toBeVisible();

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 32.2217, longitude: -110.9714 });
  await openPlaces(page);
  await button(page, 'Clear address').click();
  await button(page, 'Use current location').click();
  await expect(button(page, 'Set location (255 West Alameda S)')).toBeVisible();
});

test('a place whose details fail to load can be chosen again', async ({ page, world, expectProblem }) => {
  expectProblem(/status of 500/);
  await openNewApp(page);
  await skipSignIn(page);
  await openPlaces(page);
  await world.traffic.fail('/maps/api/place/details/json', { status: 500, times: 1 });
  await choosePlace(page, 'Tempe', 'Tempe, AZ, USA');
  await expect(page.getByText('Unable to use this address. Please try again.')).toBeVisible();
  await button(page, 'Tempe, AZ, USA').click();
  await expect(button(page, 'Set location (Tempe)')).toBeVisible();
});

test('a care search asks for the patient’s location first, and searches around it', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 500/);
  await startSignedIn(page, maximiliana);
  // The home address is looked up again at the press.
  await world.traffic.fail('/maps/api/geocode/json', { status: 500, times: 1 });
  await button(page, 'Urgent care').click();
  await expect(button(page, /^Home/)).toContainText('2402 East Esplanade Lane, Phoenix, AZ');
  await button(page, /^Home/).click();
  await expect(page.getByText('Urgent care near', { exact: true })).toBeVisible();
  await button(page, 'Go back').first().click();
  await expect(button(page, 'Set location (2402 East Esplanad)')).toBeVisible();

  // In Flagstaff there is nothing within 50 miles.
  await openPlaces(page);
  await choosePlace(page, 'Flagstaff', 'Flagstaff, AZ, USA');
  await page.getByText('Primary or specialty care', { exact: true }).click();
  await expect(page.getByText(/^There are no office locations nearby/)).toBeVisible();
  await button(page, 'Close').click();
  await page.getByText('Urgent care', { exact: true }).click();
  await expect(page.getByText(/^There are no Orioles nearby/)).toBeVisible();
  await button(page, 'Close').click();

  await world.traffic.fail('GetDashboard', { status: 500 });
  await openPlaces(page);
  await choosePlace(page, 'Tempe', 'Tempe, AZ, USA');
  await page.getByText('Primary or specialty care', { exact: true }).click();
  await expect(page.getByText(/^Something went wrong finding facilities!/)).toBeVisible();
  await button(page, 'Close').click();
  await world.traffic.repair();
  await expect(button(page, 'Primary or specialty care')).toBeEnabled({ timeout: 15_000 });
  await button(page, 'Primary or specialty care').click();
  await expect(heading(page, 'What kind of care can we help you find?')).toBeVisible();
});

test('a patient sees upcoming visits and the enabled sections of the record', async ({ page, world }) => {
  await startSignedIn(page, ben);
  await expectHome(page);
  await expect(page.getByText('Upcoming visits')).toBeVisible();
  await expect(page.getByText('There was an issue')).toHaveCount(0);
  await expectAccessible(page);

  const rows = ['Test results', 'Medications', 'My visits', 'Care summaries', 'Documents', 'Immunizations'];
  const shown = page.getByRole('button', { name: new RegExp(rows.join('|')) });
  // A slow response to a press on home doesn't pull the patient off the screen they went to.
  await world.traffic.fail('/getOutstandingDisclaimer', { delay: 1500 });
  const terms = page.waitForResponse(/getOutstandingDisclaimer/);
  await button(page, 'Virtual urgent care').click();
  await openTab(page, 'My health');
  await (await terms).finished();
  await expect(shown).toHaveText(rows.map(row => new RegExp(row)));
  await expectAccessible(page);
  await world.analytics.setSwitches({ documents_enabled: 'false', medications_enabled: 'TRUE' });
  await openTab(page, 'Home');
  await openTab(page, 'My health');
  await expect(shown).toHaveText(rows.filter(row => row !== 'Documents').map(row => new RegExp(row)));
  await button(page, 'Care summaries').click();
  await expect(page.getByRole('heading', { name: /care ?summaries/i })).toBeVisible();
  const presses = async () => JSON.stringify(await world.traffic.requests('/analytics'));
  await expect.poll(presses).toContain('"button_name":"CareSummaries"');

  await button(page, 'Back').click();
  await openTab(page, 'Home');
  await world.traffic.fail('/countly/o/sdk', { delay: 1500 });
  await button(page, /9:30 am/).click();
  await openTab(page, 'My account');
  // The bills' row appears late, and mustn't push this one away under a finger.
  const settings = await button(page, 'Account settings').boundingBox();
  await page.waitForTimeout(2500);
  await expect(button(page, 'Cancel visit')).toHaveCount(0);
  await expect(button(page, 'Billing and payments')).toBeVisible();
  expect(await button(page, 'Account settings').boundingBox()).toEqual(settings);
});

test('virtual care shows that it is opening, and asks again only once an answer is overdue', async ({
  page,
  world,
}) => {
  const asked = () => world.traffic.requests('/getOutstandingDisclaimer');
  await page.clock.install();
  await startSignedIn(page, ben);
  const virtualCare = button(page, 'Virtual urgent care');
  await world.traffic.fail('/getOutstandingDisclaimer', { silent: true });
  await virtualCare.click();
  await expect(virtualCare.getByRole('progressbar')).toBeVisible();
  await virtualCare.click();
  await expect.poll(asked).toHaveLength(1);
  await page.clock.fastForward(15_000);
  await expect(page.getByText('Something went wrong, please try again.')).toBeVisible();
  await expect(virtualCare.getByRole('progressbar')).toHaveCount(0);

  await virtualCare.click();
  await expect.poll(asked).toHaveLength(2);
  await world.traffic.repair();
  await expect(heading(page, 'Terms of Use')).toBeVisible();
});

test('a double click opens a screen, and nothing on it', async ({ page }) => {
  await startSignedIn(page, ben);
  await expect(page.getByText(/9:30 am/)).toBeVisible();
  await openTab(page, 'My health');
  await button(page, 'My visits').dblclick({ delay: 50 });
  await expect(button(page, /9:30 AM/)).toBeVisible();
  await page.waitForTimeout(500);
  await expect(heading(page, 'My visits')).toBeVisible();
});

test('what stands below the visits appears once they are there, and isn’t pushed away', async ({
  page,
  world,
}) => {
  await world.traffic.fail('GET_VISIT_DETAIL', { delay: 2000 });
  await world.traffic.fail('GET_OPEN_CLAIMS', { delay: 3000 });
  // The switch for the reminder of bills arrives after the visits.
  await page.route('**/countly/o/sdk**', async route => {
    const request = route.request();
    const isReminder = `${request.url()} ${request.postData()}`.includes('billing_reminder_enabled');
    if (isReminder) await new Promise(resolve => setTimeout(resolve, 2500));
    await route.continue();
  });
  // The app stops waiting after a while, which on a busy machine may be before the visits are there.
  await page.addInitScript(() => {
    const { setTimeout: wait } = window;
    Object.assign(window, { setTimeout: (run: () => void, time = 0) => wait(run, time * 10) });
  });
  await startSignedIn(page, maximiliana);
  await expect(page.getByText('Upcoming visits')).toBeVisible();
  await expect(heading(page, /Reminders|Questions\?/)).toHaveCount(0);
  const first = await heading(page, 'Questions?').boundingBox();
  await expect(button(page, 'View bills')).toBeVisible();
  await expect(button(page, 'Start visit forms')).toBeVisible();
  expect(await heading(page, 'Questions?').boundingBox()).toEqual(first);
});

test('a visit that doesn’t load keeps neither the balance nor the questions from the patient', async ({
  page,
  world,
}) => {
  await world.traffic.fail('GET_VISIT_DETAIL', { silent: true });
  await startSignedIn(page, maximiliana);
  await expect(button(page, 'View bills')).toBeVisible();
  await expect(heading(page, 'Questions?')).toBeVisible();
  await expect(button(page, 'Start visit forms')).toHaveCount(0);
});

test('a patient is reminded of biometrics, and can postpone it', async ({ page }) => {
  await addBiometrics(page);
  await startSignedIn(page, ben);
  await expect(heading(page, 'Book a visit')).toBeVisible();
  // Later it would push the ways to care away under a finger.
  expect(await page.getByText(/^Sign in faster next time/).isVisible()).toBe(true);
  await page.getByRole('link', { name: 'Account Settings.' }).click();
  await expect(heading(page, 'Account settings')).toBeVisible();
  await button(page, 'Back').click();
  await page.getByRole('link', { name: 'Skip' }).click();
  await expect(page.getByText(/^Sign in faster next time/)).toHaveCount(0);
  await page.reload();
  await expect(page.getByText('Upcoming visits')).toBeVisible();
  await expect(page.getByText(/^Sign in faster next time/)).toHaveCount(0);
});

test('a patient who skipped notifications is prompted again on the messages tab', async ({ page }) => {
  // Simulates a browser that hasn't prompted yet; headless Chromium always denies.
  await page.addInitScript(() => {
    Object.defineProperty(Notification, 'permission', { get: () => 'default' });
  });
  const asks = page.getByRole('dialog', { name: 'Don’t miss anything' });
  const asksAgain = page.getByRole('dialog', { name: /^Turn on notifications/ });
  await startSignedIn(page, ben);
  await expect(asks).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Skip').click();
  await openTab(page, 'Messages');
  await expect(asksAgain).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Skip').click();
  await expect(asksAgain).toBeHidden();

  await page.reload();
  await openTab(page, 'Messages');
  await expect(heading(page, 'Messages')).toBeVisible();
  await expect(asksAgain).toHaveCount(0);
  await expect(asks).toHaveCount(0);
});

test('there is no messages tab when the messaging flag is "false"', async ({ page, world }) => {
  await world.analytics.setSwitches({ messaging_enabled: 'false' });
  await startSignedIn(page, ben);
  await expect(page.getByRole('tab')).toHaveCount(3);
});
