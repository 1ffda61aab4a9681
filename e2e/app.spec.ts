import { expect } from '@playwright/test';
import { openNewApp, press, test } from './world';

test('a suggested update can be postponed', async ({ page, world }) => {
  const suggestedDescription = 'Book visits faster, and read about them in peace. '.repeat(20);
  await world.status.setVersion({ suggestedVersion: '1.0.10', suggestedDescription });
  await page.setViewportSize({ width: 320, height: 568 });
  await openNewApp(page);
  const dialog = page.getByRole('dialog', { name: 'Update available' });
  await expect(dialog.getByText('Book visits faster')).toBeVisible();
  await expect(dialog.getByRole('heading')).toBeInViewport();
  await press(page, "I'll do it later");
  await expect(dialog).toBeHidden();
});

test('a mandatory update can’t be postponed', async ({ page, context, world }) => {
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
