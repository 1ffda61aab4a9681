import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { expectAccessible, press, test } from './world';

const { maximiliana } = samplePatients;
const DEMOGRAPHICS = 'GET_DEMOGRAPHICS';

const open = (page: Page, parameters: Record<string, string>) =>
  page.goto(`dev/host?${new URLSearchParams({ feature: 'sample', ...parameters })}`);
const received = (page: Page) => page.getByRole('log');

for (const brand of ['kestrel', 'wren']) {
  test(`a screen of the package loads, fails, is empty and has content in ${brand}`, async ({
    page,
    world,
    expectProblem,
  }) => {
    expectProblem(/status of 500/);
    await world.traffic.fail(DEMOGRAPHICS, { silent: true, times: 1 });
    await open(page, { brand });
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();

    await world.traffic.fail(DEMOGRAPHICS, { status: 500, times: 1 });
    await page.reload();
    await expect(page.getByRole('heading', { name: 'Something went wrong...' })).toBeVisible();
    await expect(received(page)).toContainText('recordEvent viewError');
    await expect(received(page)).toContainText('nonFatalReporting Something went wrong - ServerError');

    await open(page, { brand, patient: 'newcomer' });
    await expect(page.getByRole('heading', { name: 'No personal information' })).toBeVisible();

    await open(page, { brand });
    await expect(page.getByText(maximiliana.lastName)).toBeVisible();
    await expectAccessible(page);

    const smallTitle = page.getByText('Sample screen').first().locator('..');
    await expect(smallTitle).toHaveCSS('opacity', '0');
    await page.getByText('Explain').scrollIntoViewIfNeeded();
    await expect(smallTitle).toHaveCSS('opacity', '1');
  });
}

test('only one brand tells a patient that the practice does not know the account', async ({ page }) => {
  await open(page, { brand: 'kestrel', patient: 'walter' });
  await expect(page.getByRole('heading', { name: 'Unable to connect to account' })).toBeVisible();
  await open(page, { brand: 'wren', patient: 'walter' });
  await expect(page.getByRole('heading', { name: 'Something went wrong...' })).toBeVisible();
});

test('the host gets events, traces, error reports and requests to navigate', async ({ page }) => {
  await open(page, { brand: 'wren' });
  for (const [name, line] of [
    ['Record event', 'recordEvent viewProfile {"source":"sample","appBrand":"wren","sharedModule":"true"}'],
    ['Trace performance', 'stopManualTracking sample'],
    ['Report error', 'nonFatalReporting A sample of an error'],
    ['Open host screen', 'navigate {"destination":"DecisionFlow","params":{}}'],
    ['Back', 'goBack'],
  ]) {
    await press(page, name);
    await expect(received(page).getByText(line, { exact: true })).toBeVisible();
  }
});

test('the package’s components share one cache, which a restart restores only for the same patient', async ({
  page,
  world,
}) => {
  await open(page, { parts: '2' });
  await expect(page.getByText(maximiliana.lastName)).toHaveCount(2);
  expect(await world.traffic.requests(DEMOGRAPHICS)).toHaveLength(1);

  const isStored = (text: string) => Object.values(localStorage).some(value => value.includes(text));
  await expect.poll(() => page.evaluate(isStored, maximiliana.lastName)).toBe(true);
  await world.traffic.fail(DEMOGRAPHICS, { silent: true });
  await page.reload();
  await expect(page.getByText(maximiliana.lastName)).toHaveCount(2);

  await open(page, { patient: 'ben' });
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await expect(page.getByText(maximiliana.lastName)).toHaveCount(0);
  expect(await page.evaluate(isStored, maximiliana.lastName)).toBe(false);
});

test('the developers’ list opens features, and each of them leads back to it', async ({ page }) => {
  await open(page, { feature: 'featureList' });
  await press(page, 'Template');
  await expect(page.getByText('Hello kestrel Template')).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Navigation');
  await press(page, 'Appointments');
  await expect(received(page)).toHaveText(
    'navigate {"destination":"appointments","params":{"reasonKey":"?reasonKey=SICK_VISIT"}}',
  );
});
