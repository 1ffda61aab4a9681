import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openFeature } from './packageHost';
import { openTab, press, startSignedIn, test } from './world';

const { ben } = samplePatients;

const visitCard = (page: Page) => page.getByRole('button', { name: /9:30 am/ });
const visitPage = (page: Page) => page.getByRole('button', { name: 'Cancel visit', exact: true });
const myVisits = (page: Page) => page.getByRole('heading', { name: 'My visits' });

test('a visit and the list of visits open on a slow CPU, and only screens are logged', async ({
  page,
  world,
}) => {
  test.slow();
  await startSignedIn(page, ben);
  await visitCard(page).waitFor();
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  await visitCard(page).click();
  await visitPage(page).waitFor();
  await press(page, 'Back');
  await page.getByRole('link', { name: 'View all' }).click();
  await myVisits(page).waitFor();

  const screens = async () =>
    JSON.stringify(await world.traffic.requests('/analytics')).match(/(?<="screenName":")[^"]+/g);
  await expect.poll(screens).toEqual(['Dashboard', 'Visit', 'Dashboard', 'My Visits']);
});

test('offline, the first press on a visit leaves a way back, and works once the network is back', async ({
  page,
  context,
  expectProblem,
}) => {
  expectProblem(/ERR_INTERNET_DISCONNECTED/);
  await startSignedIn(page, ben);
  await visitCard(page).waitFor();
  await context.setOffline(true);

  await visitCard(page).click();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await press(page, 'Back');
  await visitCard(page).click();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();

  await context.setOffline(false);
  await press(page, 'Try again');
  await expect(visitPage(page)).toBeVisible();
});

test('a feature that fails to load can be left or tried again', async ({ page, expectProblem }) => {
  expectProblem(/ERR_FAILED/);
  await openFeature(page, 'featureList');
  await page.getByRole('button', { name: 'Insurance' }).waitFor();
  await page.route('**/*.js', route => route.abort());
  await press(page, 'Insurance');
  await expect(page.getByRole('heading', { name: 'Something went wrong...' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Back' })).toHaveCount(1);

  await page.unrouteAll();
  await press(page, 'Try again');
  await expect(page.getByRole('heading', { name: /Insurance/i }).first()).toBeVisible();
});

test('of two presses that wait for the flags, only the last one opens', async ({ page, world }) => {
  await startSignedIn(page, ben);
  await visitCard(page).waitFor();
  await world.traffic.fail('/countly/o/sdk', { delay: 2000 });

  await visitCard(page).click();
  await page.getByRole('link', { name: 'View all' }).click();
  await expect(myVisits(page)).toBeVisible();
  await expect(page.getByText(/9:30 AM MST/)).toBeVisible();
  await press(page, 'Back');
  await expect(visitCard(page)).toBeVisible();
});

test('the focus goes to the heading of the active screen, and never to a covered one', async ({ page }) => {
  await startSignedIn(page, ben);
  await openTab(page, 'My health');
  await expect(page.getByRole('heading', { name: 'My health' })).toBeFocused();
  await page.getByText('My visits').click();
  await expect(myVisits(page)).toBeFocused();
  await page.getByText(/9:30 AM MST/).click();
  await visitPage(page).waitFor();

  for (let stop = 0; stop < 12; stop++) {
    await page.keyboard.press('Tab');
    await expect(page.locator('[aria-hidden=true] :focus')).toHaveCount(0);
  }
  await press(page, 'Back');
  await expect(myVisits(page)).toBeFocused();
});

test('Enter presses a link, and the focus stays on a title whose content loads', async ({ page, world }) => {
  await startSignedIn(page, ben);
  const link = page.getByRole('link', { name: 'View all' });
  await link.waitFor();
  await page.keyboard.down('Enter');
  await link.focus();
  await page.keyboard.up('Enter');
  await expect(link, 'an Enter that went down elsewhere').toBeFocused();
  await link.press('Enter');
  await expect(myVisits(page)).toBeFocused();
  await press(page, 'Back');

  await openTab(page, 'My health');
  await world.traffic.fail('GET_MEDICATIONS', { delay: 1500 });
  await page.getByText('Medications').click();
  const title = page.getByRole('heading', { name: 'Medications' });
  await expect(title).toBeFocused();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(title).toBeFocused();
});

test('an unknown feature name opens the first feature', async ({ page }) => {
  await openFeature(page, 'BillingReminder');
  await expect(page.getByRole('heading', { name: /Immunization/i }).first()).toBeVisible();
});
