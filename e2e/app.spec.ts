import { expect, type Page } from '@playwright/test';
import { openNewApp, skipSignIn, test } from './world';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('a guest reads of an outage, dismisses it, and finds whom to call', async ({ page, world }) => {
  await world.analytics.setSwitches({ kestrel_outage_banner_enabled: 'true' });
  const outage = {
    id: '1',
    source: 'Dashboard',
    outageId: 'video',
    showOutage: true,
    dismissable: true,
  } as const;
  await world.status.setOutages([{ ...outage, message: 'Video visits are down until 5 PM.' }]);
  await openNewApp(page);
  await skipSignIn(page);
  const banner = page.getByRole('alert').filter({ hasText: 'Video visits are down until 5 PM.' });
  await expect(banner).toBeVisible();
  await press(page, 'Dismiss');
  await expect(banner).toBeHidden();
  await expect(page.getByRole('button', { name: /^Call Oriole.*602-555-0130$/ })).toBeVisible();
});

test('a suggested update can be put off', async ({ page, world }) => {
  await world.status.setVersion({ suggestedVersion: '1.0.10', suggestedDescription: 'Book visits faster.' });
  await openNewApp(page);
  const dialog = page.getByRole('dialog', { name: 'Update available' });
  await expect(dialog.getByText('Book visits faster.')).toBeVisible();
  await press(page, "I'll do it later");
  await expect(dialog).toBeHidden();
});

test('a mandatory update can’t', async ({ page, context, world }) => {
  await context.route('https://play.google.com/**', route => route.fulfill({ body: 'The store' }));
  await world.status.setVersion({
    suggestedVersion: '3.0.0',
    mandatoryVersion: '2.0.0',
    mandatoryDescription: ' ',
  });
  await openNewApp(page);
  const dialog = page.getByRole('dialog', { name: 'Update available' });
  await expect(dialog.getByText(/^Download the latest version of My Kestrel Health/)).toBeVisible();
  await expect(dialog.getByRole('button')).toHaveText(['Update now']);
  await page.keyboard.press('Escape');
  await page.mouse.click(10, 10);
  const store = page.waitForEvent('popup');
  await press(page, 'Update now');
  await expect(await store).toHaveURL(/^https:\/\/play\.google\.com\/store\/apps\/details\?id=/);
  await expect(dialog).toBeVisible();
});
