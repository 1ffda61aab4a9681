import { expect, type Page } from '@playwright/test';
import { press } from './world';

/** From the account settings, on a phone with biometrics. */
export const turnUnlockOn = async (page: Page, { password }: { password: string }) => {
  await page.getByRole('switch').click();
  await page.getByLabel('Enter password').fill(password);
  await press(page, 'Confirm password');
  await expect(page.getByRole('switch')).toBeChecked();
};

/** Fills in the app's own sign-in form, which the lock shows. */
export const signInWithPassword = async (
  page: Page,
  { email, password }: { email: string; password: string },
) => {
  await page.getByLabel('Email address').last().fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await press(page, 'Sign in');
};
