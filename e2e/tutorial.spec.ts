import { expect, type Page } from '@playwright/test';
import { press, test } from './world';

const shows = (page: Page, title: string) =>
  expect(page.getByRole('heading', { name: title })).toBeInViewport({ ratio: 1 });

const swipe = async (page: Page, distance: number) => {
  await page.mouse.move(200, 400);
  await page.mouse.wheel(distance, 0);
};

test.describe('without reduced motion', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('the first launch shows the intro and the tutorial, the next one the tabs', async ({ page }) => {
    await page.goto('');
    await expect(page.locator('canvas')).toBeVisible();
    await expect(page.getByRole('button')).toHaveCount(0);
    await shows(page, 'Say hello to connected care');
    await swipe(page, 390);
    await shows(page, 'Your medical info made easier');
    await expect(page.getByRole('button', { name: 'Get started' })).toHaveCount(0);
    await press(page, 'Skip');
    await shows(page, 'On-demand virtual care');
    await swipe(page, -390);
    await shows(page, 'Your medical info made easier');

    // Leaving before the end shows the tutorial again.
    await page.reload();
    await shows(page, 'Say hello to connected care');
    await press(page, 'Skip');
    await press(page, 'Get started');
    const signIn = page.getByRole('button', { name: 'Sign in', exact: true });
    await expect(signIn).toBeVisible();

    await page.reload();
    await expect(signIn).toBeVisible();
    await expect(page.getByText('Say hello')).toHaveCount(0);
  });

  test('an intro that never finishes doesn’t block the app', async ({ page, expectProblem }) => {
    expectProblem(/ERR_FAILED|wasm/i);
    await page.route('**/*.wasm', route => route.abort());
    await page.goto('');
    await expect(page.getByRole('button', { name: 'Skip' })).toBeVisible({ timeout: 8000 });
  });
});
