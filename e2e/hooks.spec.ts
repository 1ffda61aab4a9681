import { expect } from '@playwright/test';
import { test } from './world';

test.beforeEach(({ page }) => page.goto('dev/hooks'));

test('the return key moves through a form and submits it', async ({ page }) => {
  await page.getByLabel('First name').press('Enter');
  await expect(page.getByLabel('Last name')).toBeFocused();
  await page.keyboard.type('Marsh');
  await page.keyboard.press('Enter');
  await expect(page.getByLabel('City')).toBeFocused();
  await expect(page.getByRole('status')).toHaveText('Nothing yet');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('status')).toHaveText('Submitted');
  await page.getByRole('button', { name: 'Focus the result' }).click();
  await expect(page.getByRole('status')).toBeFocused();
});

test('the sheet picks a file, reports that there is no camera, and closes', async ({ page }) => {
  const choose = async (name: string) => {
    await page.getByRole('button', { name: 'Add a document' }).click();
    await page.getByRole('dialog').getByRole('button', { name }).click();
  };
  const chooser = page.waitForEvent('filechooser');
  await choose('Choose a file');
  await (await chooser).setFiles({
    name: 'letter.pdf',
    mimeType: 'application/pdf',
    buffer: Buffer.from('%PDF'),
  });
  await expect(page.getByRole('status')).toHaveText('letter.pdf');
  await choose('Take a photo');
  await expect(page.getByRole('status')).toContainText('"errorCode":"camera_unavailable"');
  await choose('Cancel');
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('the position is available once permission is granted', async ({ page, context }) => {
  await context.setGeolocation({ latitude: 33.4152, longitude: -111.8315 });
  await page.getByRole('button', { name: 'Where am I?' }).click();
  await expect(page.getByText('Somewhere, 1')).toBeVisible();
  await context.grantPermissions(['geolocation']);
  await page.getByRole('button', { name: 'Where am I?' }).click();
  await expect(page.getByText(/, Mesa, AZ/)).toBeVisible();
});

test('places are suggested after a pause in typing', async ({ page, world }) => {
  await page.getByLabel('Place').pressSequentially('phoen', { delay: 50 });
  await expect(page.getByText('Phoenix, AZ, USA', { exact: true })).toBeVisible();
  const asked = await world.traffic.requests('/maps/api/place/autocomplete/json');
  expect(asked).toHaveLength(1);
});
