import { expect, type Page } from '@playwright/test';
import { axe, button, test } from './world';

const openStory = (page: Page, story: string) =>
  page.goto(`dev/gallery?kind=Base&bare&story=${encodeURIComponent(story)}`);

/** Drags up or down from the middle of a text. */
const drag = async (page: Page, text: string, distance: number) => {
  const { x, y, width, height } = (await page.getByText(text).boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 2, y + height / 2 + distance, { steps: 8 });
  await page.mouse.up();
};

test('two dialogs show one after the other and trap the keyboard focus', async ({ page }) => {
  await openStory(page, 'Dialog queue');
  await button(page, 'Two dialogs').click();
  const question = page.getByRole('dialog', { name: 'Cancel this visit?' });
  const notice = page.getByRole('dialog', { name: 'The visit is cancelled' });
  await expect(question.getByRole('heading')).toBeFocused();
  await expect(notice).toHaveCount(0);

  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(button(page, 'Keep it')).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(page.locator('[inert] :focus')).toHaveCount(0);

  await page.keyboard.press('Escape');
  await expect(notice).toBeVisible();
  await expect(question).toHaveCount(0);
  await button(page, 'OK').click();
  await expect(notice).toHaveCount(0);
  await expect(button(page, 'Two dialogs')).toBeFocused();
});

test('a sheet closes when dragged far enough, unless it isn’t dismissable', async ({ page }) => {
  await openStory(page, 'Dialog queue');
  await button(page, 'Sheet').click();
  const title = page.getByText('Why do you cancel?');
  await expect(title).toBeInViewport({ ratio: 1 });
  await drag(page, 'Why do you cancel?', 40);
  await page.waitForTimeout(400);
  await expect(title).toBeInViewport({ ratio: 1 });
  await drag(page, 'Why do you cancel?', 150);
  await expect(title).toHaveCount(0);

  await button(page, 'Must be answered').click();
  const notice = page.getByRole('dialog', { name: 'The visit is cancelled' });
  await expect(notice).toBeInViewport({ ratio: 1 });
  await page.mouse.click(195, 60);
  await page.keyboard.press('Escape');
  await drag(page, 'The visit is cancelled', 80);
  await page.waitForTimeout(400);
  await expect(notice).toBeInViewport({ ratio: 1 });
});

test('a toast disappears after five seconds, or on a swipe', async ({ page }) => {
  await openStory(page, 'Toast queue');
  await button(page, 'Success').click();
  const success = page.getByText('Your address was saved');
  await expect(success).toBeInViewport();
  await page.waitForTimeout(3000);
  await expect(success).toBeInViewport();
  await expect(success).toHaveCount(0, { timeout: 4000 });

  await button(page, 'Failure').click();
  await expect(page.getByRole('alert')).toBeInViewport({ ratio: 1 });
  await drag(page, 'We could not send', -40);
  await expect(page.getByRole('alert')).toHaveCount(0, { timeout: 1500 });
});

for (const [kind, known] of [
  ['Base', 'Button'],
  ['Partial', 'AddressForm'],
]) {
  test(`every story of the kind ${kind} passes the accessibility check`, async ({ page }) => {
    test.slow();
    await page.goto('dev/gallery');
    const search = page.getByRole('textbox', { name: 'Search' });
    await search.fill(`${kind} `);
    const stories = await page.getByRole('link').allTextContents();
    expect(stories).toContain(known);

    for (const story of stories) {
      await page.getByRole('link', { name: story, exact: true }).click();
      // The host's palette is fixed by the design, so contrast isn't checked.
      const { violations } = await axe(page).disableRules('color-contrast').analyze();
      const faults = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
      expect.soft(faults, story).toEqual([]);
      await page.getByRole('button', { name: /All stories/ }).click();
      await search.fill(`${kind} `);
    }
  });
}
