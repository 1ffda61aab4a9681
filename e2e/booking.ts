import { expect, type Page } from '@playwright/test';
import { press, startSignedIn } from './world';

/** Opens the app as a signed-in patient who looks for care in Tempe. */
export const startInTempe = async (page: Page, patient: { email: string }) => {
  await startSignedIn(page, patient, 'dev/app?screen=SetAddress');
  await page.getByRole('textbox', { name: /address/i }).fill('Tempe');
  await press(page, /^Tempe/);
};

/** Opens a questionnaire from home. */
export const openFlow = async (page: Page, title: string) => {
  await press(page, /Primary or specialty care/);
  await press(page, title);
};

/** Picks an option for a question, and waits for its sheet to close. */
export const pick = async (page: Page, question: string, option: string) => {
  await page.getByRole('spinbutton', { name: question }).click();
  await page.getByRole('radio', { name: option, exact: true }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
};

export const pickDate = async (page: Page, question: string, value: string) => {
  await page.getByRole('spinbutton', { name: question }).click();
  await page.locator(`input[aria-label="${question}"]`).fill(value);
  await press(page, 'Confirm');
};

/** Fills in what "New symptom or illness" requires on its second page. */
export const describeSymptoms = async (page: Page, pain: string) => {
  await pick(page, 'Where is the problem?', 'None of these');
  await page.getByRole('textbox', { name: 'Describe your symptoms' }).fill('Dizzy\nand tired');
  await pickDate(page, 'When did they start?', '2024-03-05');
  await page.getByRole('textbox', { name: 'How bad is the pain?' }).fill(pain);
};

/** Goes from home to the slot list through the short flow, which gives no reason for the visit. */
export const openTimes = async (page: Page, provider = 'Any provider') => {
  await openFlow(page, 'Follow-up visit');
  await pick(page, 'Who would you like to see?', provider);
  await press(page, 'Continue');
};

export const slots = (page: Page) => page.getByRole('button', { name: /^\d+:\d\d [AP]M$/ });

/** Not one of the first slots, which may start while the journey runs. */
export const laterSlot = (page: Page) => slots(page).nth(12);
