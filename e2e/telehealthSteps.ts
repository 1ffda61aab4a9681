import { expect, type Page } from '@playwright/test';
import { press } from './world';

export const expectStep = (page: Page, title: string | RegExp) =>
  expect(page.getByRole('heading', { name: title })).toBeVisible();

/** The covered steps stay mounted, with fields of the same names. */
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export const expectScreen = (page: Page, name: string) =>
  expect.poll(() => page.evaluate('app.currentScreen()')).toBe(name);

export const chooseAddress = async (page: Page, typed: string, suggestion: RegExp) => {
  await page.evaluate("app.jump('SetAddress')");
  await page.getByRole('textbox', { name: /address/i }).fill(typed);
  await page.getByRole('button', { name: suggestion }).last().click();
};

export const attachFile = async (page: Page, name: string) => {
  await press(page, /^Attach (a )?file$/);
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Choose a file')]);
  await chooser.setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from(`%PDF ${name}`) });
  await expect(field(page, name)).toBeVisible();
};

/**
 * Fills in every step from the reason for the visit to the choice of insurance. `atStep` is called at each
 * one.
 */
export const fillEveryStep = async (page: Page, atStep: () => Promise<unknown> = async () => {}) => {
  const goOn = async () => {
    await expect(page.getByRole('button', { name: 'Continue' })).toBeInViewport();
    await atStep();
    await press(page, 'Continue');
  };
  await field(page, 'Reason').fill('A sore throat since Tuesday');
  await goOn();
  await attachFile(page, 'throat.pdf');
  await goOn();
  await page.getByRole('checkbox', { name: /I acknowledge/ }).click();
  await goOn();
  await page.getByRole('checkbox', { name: 'Asthma' }).click();
  await goOn();
  await page.getByRole('checkbox', { name: 'Aspirin' }).click();
  await goOn();
  await field(page, 'Search medications').fill('amo');
  await page
    .getByRole('button', { name: /^Amoxicillin/ })
    .first()
    .click();
  await goOn();
  const vitals = {
    Weight: '181.25',
    Height: '5',
    in: '11',
    Temperature: '100.4',
    'Blood pressure': '122',
    'Enter Diastolic (mmHg)': '78',
  };
  for (const [name, value] of Object.entries(vitals)) await field(page, name).fill(value);
  await goOn();
  await expectStep(page, 'Where would you like your prescription sent?');
  await atStep();
  await press(page, /^(Add a|Another) pharmacy$/);
  await press(page, 'Delivery');
  await press(page, /Doorstep Rx/);
  await expectStep(page, 'Please confirm your address is correct');
  await goOn();
  await field(page, 'Phone number').fill('6025550199');
  await goOn();
  await press(page, 'Add a guest');
  await field(page, 'Email address').fill('sister@example.com');
  await goOn();
};
