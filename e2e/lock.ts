import { expect, type Page } from '@playwright/test';
import { press } from './world';

/** On the screen that turns biometric unlock on. */
export const confirmPassword = async (page: Page, password: string) => {
  await page.getByLabel('Enter password').fill(password);
  await press(page, 'Confirm password');
};

/** From the account settings, on a phone with biometrics. */
export const turnUnlockOn = async (page: Page, { password }: { password: string }) => {
  await page.getByRole('switch').click();
  await confirmPassword(page, password);
  // The switch turns on before the choice is stored and the screen on top has closed.
  await expect(page.getByLabel('Enter password')).toHaveCount(0);
  await expect(page.getByRole('switch')).toBeChecked();
};

/** Fills in the app's own sign-in form, which the lock shows. */
export const signInWithPassword = async (
  page: Page,
  { email, password }: { email: string; password: string },
) => {
  await page.getByLabel('Email address').filter({ visible: true }).fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await press(page, 'Sign in');
};
