import { expect, type Locator } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openTimes, startInTempe } from './booking';
import { press, test } from './world';

test.use({ viewport: { width: 1440, height: 900 } });

const expectInColumn = async (element: Locator) => {
  await expect(element).toBeInViewport({ ratio: 1 });
  await expect
    .poll(async () => {
      const box = await element.boundingBox();
      return box && box.x >= 505 && box.x + box.width <= 935;
    })
    .toBe(true);
};

test('a mouse pages the tutorial', async ({ page }) => {
  await page.goto('');
  const titles = page.getByTestId(/generalTutorialsTitlePage/);
  await expectInColumn(titles.first());
  await page.mouse.click(720, 300);
  await expectInColumn(titles.nth(1));

  await page.mouse.down();
  await page.mouse.move(850, 300, { steps: 4 });
  await page.mouse.up();
  await expectInColumn(titles.first());
});

test('screens and sheets stand in a column of phone width, and rows of times have a scrollbar', async ({
  page,
}) => {
  await startInTempe(page, samplePatients.ben);
  await expectInColumn(page.getByRole('tablist'));
  await expectInColumn(page.getByRole('button', { name: 'Virtual urgent care' }));
  await press(page, /9:30 am/);
  await press(page, 'Cancel visit');
  await expectInColumn(page.getByRole('button', { name: 'Yes, cancel visit' }));

  await page.goto('');
  await openTimes(page);
  const firstTime = page.getByRole('button', { name: /^\d+:\d\d [AP]M$/ }).first();
  await expect(firstTime.locator('../..')).toHaveCSS('overflow-x', 'auto');
  await expect(firstTime.locator('../..')).not.toHaveCSS('scrollbar-width', 'none');
});
