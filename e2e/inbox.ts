import type { Page } from '@playwright/test';
import { press } from './world';

/** Opens the inbox with that button and follows the newest such link. Resolves to the tab that the app opens in. */
export const followMail = async (page: Page, link: string, button = 'Check my inbox') => {
  const [inbox] = await Promise.all([page.context().waitForEvent('page'), press(page, button)]);
  await inbox.getByRole('link', { name: link }).first().click();
  return inbox;
};
