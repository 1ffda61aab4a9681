import { expect, type Page } from '@playwright/test';
import { test } from './world';

const openStory = (page: Page, kind: string, story: string) =>
  page.goto(`dev/gallery?kind=${kind}&story=${encodeURIComponent(story)}`);

/** The last entry in the story's action log. */
const reported = (page: Page) => page.getByRole('log').locator('> *').first();

test('an address is filled in from a suggestion, and an invalid one is never submitted', async ({ page }) => {
  await openStory(page, 'Partial', 'AddressForm');
  const field = (name: string) => page.getByLabel(name, { exact: true });
  const submit = page.getByRole('button', { name: 'Continue' });
  await expect(submit).toBeDisabled();

  await field('Street address').fill('nowhere at all');
  await expect(page.getByText('No results found')).toBeVisible();
  await field('Street address').fill('16 w 8th');
  await page.getByRole('button', { name: '16 West 8th Street' }).click();
  await expect(field('Street address')).toHaveValue('16 West 8th Street');
  await expect(field('City')).toHaveValue('Tempe');
  await expect(field('State').locator('option:checked')).toHaveText('AZ');
  await expect(field('Zip code')).toHaveValue('85281');

  await field('Apartment or suite #').fill('Apt #4');
  await field('Apartment or suite #').press('Enter');
  await expect(field('City')).toBeFocused();
  await submit.click();
  await expect(page.getByText('The following characters are not allowed: *&%$#@?')).toBeVisible();
  await expect(reported(page)).toHaveCount(0);

  await field('Zip code').fill('8528');
  await expect(page.getByText('Zip invalid')).toBeVisible();
  await expect(submit).toBeDisabled();

  await field('Apartment or suite #').fill('Apt 4');
  await field('State').selectOption('NY');
  await field('Zip code').fill('10001-1234');
  await field('Zip code').press('Enter');
  await expect(reported(page)).toContainText(
    '{"line1":"16 West 8th Street","line2":"Apt 4","city":"Tempe","state":"NY","postalCode":"10001-1234"}',
  );
});

test('an option is found among many, and chosen with the keyboard alone', async ({ page }) => {
  await openStory(page, 'Base', 'Picker');
  await page.getByLabel('Amount').getByRole('radio', { name: '20', exact: true }).click();
  const field = page.getByRole('spinbutton', { name: 'Example' });
  await field.focus();
  await page.keyboard.press('Space');

  const sheet = page.getByRole('dialog', { name: 'Example Title' });
  await sheet.getByRole('radio', { name: 'Option 20' }).scrollIntoViewIfNeeded();
  await expect(sheet.getByLabel('Search options')).toBeInViewport();
  await sheet.getByLabel('Search options').fill('OPTION 12');
  await expect(sheet.getByRole('radio')).toHaveCount(1);
  await sheet.getByRole('radio', { name: 'Option 12' }).focus();
  await page.keyboard.press('Space');
  await expect(reported(page)).toContainText('"value":11');
  await expect(sheet).toHaveCount(0);
  await expect(field).toHaveAttribute('aria-valuetext', 'Option 12');
});

test('a date is applied only when it is confirmed', async ({ page }) => {
  await openStory(page, 'Base', 'DateInput');
  const field = page.getByRole('spinbutton', { name: 'Example date' });
  const date = page.getByRole('dialog').getByLabel('Example date');

  const before = await field.getAttribute('aria-valuetext');
  await field.click();
  await date.fill('2024-01-05');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(field).toHaveAttribute('aria-valuetext', before!);
  await expect(reported(page)).toHaveCount(0);

  await field.click();
  await date.fill('2024-01-05');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(field).toHaveAttribute('aria-valuetext', 'January 5, 2024');
  await expect(reported(page)).toContainText('onChange("2024-01-05T');
});

test('a day of the calendar is chosen, shown again and cleared', async ({ page }) => {
  await page.clock.install({ time: '2024-12-29T10:00:00-07:00' });
  await page.setViewportSize({ width: 320, height: 568 });
  await openStory(page, 'Partial', 'CalendarDateFilter');
  const open = page.getByRole('button', { name: 'Select a date' });
  const day = (name: string) => page.getByRole('radio', { name });

  await open.click();
  await expect(page.getByRole('button', { name: 'Done' })).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Done' })).toBeInViewport();
  await expect(day('Saturday, December 28, 2024')).toBeDisabled();
  await day('Monday, December 30, 2024').click();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(reported(page)).toHaveText('onConfirm("2024-12-30")');

  await open.click();
  await expect(day('Monday, December 30, 2024')).toBeChecked();
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(page.getByText('Earliest available')).toBeVisible();
});

test('a one-time code is submitted once complete, and five wrong ones show the support contact', async ({
  page,
}) => {
  await openStory(page, 'Partial', 'OTPVerification');
  const code = page.getByLabel('Verification code');
  const submit = page.getByRole('button', { name: 'Submit' });

  await code.pressSequentially('12a345');
  await expect(submit).toBeDisabled();
  await code.pressSequentially('67');
  await expect(code).toHaveValue('123456');
  await submit.click();
  await expect(page.getByRole('alert')).toHaveText('The passcode is incorrect. Please try again.');

  for (let attempt = 2; attempt <= 5; attempt++) await submit.click();
  await expect(page.getByRole('alert')).toHaveText(
    /^You've reached the maximum of 5 attempts\. Please contact \S+@\S+$/,
  );
  await expect(page.getByRole('link')).toBeVisible();
  await expect(submit).toBeEnabled();
});

test('a reply keeps the quoted message, and escapes what was typed', async ({ page }) => {
  await openStory(page, 'Partial', 'SecureMessagingMessageContent');
  await page.getByLabel('editable').click();
  await page.getByLabel('Write a message…').fill('Is 1 < 2?\nThank you');
  await expect(reported(page)).toContainText(
    '"Is 1 &lt; 2?<br>Thank you<br><br><b>From:</b> Dr. Amara Osei<br>',
  );
  await expect(page.getByLabel('Write a message…')).toHaveValue('Is 1 < 2?\nThank you');
  await expect(page.getByText('Keep taking your tablets', { exact: true })).toBeVisible();
});

test('editing the middle of a date keeps the caret and what was typed', async ({ page }) => {
  await openStory(page, 'Base', 'MaskedTextInput');
  const date = page.getByLabel('Date of birth');
  const type = async (...keys: string[]) => {
    for (const key of keys) await date.press(key);
  };
  await date.pressSequentially('12251990');
  await type(...Array(5).fill('ArrowLeft'), 'Backspace', '6');
  await expect(date).toHaveValue('12/26/1990');

  // Backspace steps over the separator.
  await type('ArrowLeft', 'ArrowLeft', 'Backspace', 'Backspace', '1');
  await expect(date).toHaveValue('11/26/1990');
});
