import { expect, type Page } from '@playwright/test';
import { axe, test } from './world';

const open = (page: Page, story: string) => page.goto(`dev/gallery?kind=Kit&story=${story}`);

const faults = async (page: Page) => {
  // The browser itself lets the arrow keys reach whatever scrolls.
  const { violations } = await axe(page).disableRules('scrollable-region-focusable').analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
};

for (const brand of ['kestrel', 'wren']) {
  test(`every kit component passes the accessibility check in the ${brand} theme`, async ({ page }) => {
    test.slow();
    await page.goto('dev/gallery');
    await page.getByRole('textbox', { name: 'Search' }).fill('Kit ');
    const stories = await page.getByRole('link').allTextContents();
    expect(stories).toContain('WuiButton');

    for (const story of stories) {
      await page.getByRole('link', { name: story, exact: true }).click();
      await page.getByRole('radio', { name: brand }).click();
      expect.soft(await faults(page), story).toEqual([]);
      await page.getByRole('button', { name: /All stories/ }).click();
      await page.getByRole('textbox', { name: 'Search' }).fill('Kit ');
    }
  });
}

test('a sheet closes by its close button, Escape, the backdrop and a drag, and restores the focus', async ({
  page,
}) => {
  await open(page, 'WuiBottomSheet');
  const opener = page.getByRole('button', { name: 'Open' }).nth(1);
  const sheet = page.getByRole('dialog');
  const cross = page.getByTestId('closeIcon');
  const pullDown = async () => {
    const { x, y } = (await cross.boundingBox())!;
    await page.mouse.move(x / 2, y);
    await page.mouse.down();
    await page.mouse.move(x / 2, y + 200, { steps: 10 });
    await page.mouse.up();
  };

  for (const close of [
    () => cross.click(),
    () => page.keyboard.press('Escape'),
    () => page.getByTestId('transparentBackdrop').click({ position: { x: 20, y: 20 } }),
    pullDown,
  ]) {
    await opener.click();
    await expect(sheet.getByText('Medication remaining')).toBeVisible();
    await expect(sheet.locator(':focus')).toHaveCount(1);
    expect(await faults(page)).toEqual([]);
    await close();
    await expect(sheet).toHaveCount(0);
    await expect(opener).toBeFocused();
  }
});

test('toasts time out, or are dismissed all at once', async ({ page }) => {
  await page.clock.install();
  await open(page, 'WuiToastProvider');
  // Otherwise the clock would also run by itself, and a slow machine would miss a toast.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);
  const toasts = page.getByRole('alert');

  await page.getByRole('button', { name: 'Show a message' }).click();
  await page.clock.runFor(2000);
  await page.getByRole('button', { name: 'Show a failure' }).click();
  await expect(toasts).toHaveText(['Your pharmacy was changed', 'Message failed to send, please try again']);
  await page.clock.runFor(1100);
  await expect(toasts).toHaveText(['Message failed to send, please try again']);
  await page.getByRole('button', { name: 'Show a message' }).click();
  await page.getByRole('button', { name: 'Hide all' }).click();
  await expect(toasts).toHaveCount(0);
});

test('only a truncated note can be expanded, from the moment that it shows', async ({ page }) => {
  await page.addInitScript(() => {
    const look = () => {
      const shown = document.body?.textContent ?? '';
      if (shown.includes('below 200 mg/dL') && !shown.includes('View more')) document.title = 'Late';
      requestAnimationFrame(look);
    };
    look();
  });
  await open(page, 'WuiResultListItem');
  const more = page.getByRole('button', { name: 'View more' });
  await expect(more).toHaveCount(1);
  await expect(page).not.toHaveTitle('Late');
  await more.click();
  await page.getByRole('button', { name: 'View less' }).click();
  await expect(more).toBeVisible();
});

test('switches and checkboxes toggle with the space bar', async ({ page }) => {
  await open(page, 'WuiToggle');
  const toggle = page.getByRole('switch', { name: 'I am out of this medication' }).first();
  await toggle.press(' ');
  await expect(toggle).toBeChecked();
  await expect(page.getByRole('log')).toContainText('onToggle(true)');

  await open(page, 'WuiCheckbox');
  const box = page.getByRole('checkbox', { name: 'Not checked', exact: true });
  await box.press(' ');
  await expect(box).toBeChecked();
  await box.click();
  await expect(box).not.toBeChecked();
});

test('a letter keeps a dose and a medication struck through, and a table value under its own month', async ({
  page,
}) => {
  await open(page, 'SafeHtml');
  const struck = page.getByRole('deletion');
  await expect(struck).toHaveText(['20', 'Ibuprofen 400 mg']);
  await expect(struck.first()).toHaveCSS('text-decoration-line', 'line-through');

  const june = await page.getByRole('columnheader', { name: 'June' }).boundingBox();
  const value = await page.getByRole('cell', { name: '11.2' }).boundingBox();
  expect(value?.x).toBe(june?.x);
});
