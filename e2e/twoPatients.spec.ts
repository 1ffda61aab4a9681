import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openTab, press, signIn, signOut, startSignedIn, test } from './world';

const { ben, maximiliana } = samplePatients;

const DRAFT = 'A draft of hers';
const hers = new RegExp(
  [
    maximiliana.id,
    maximiliana.email,
    'Maximiliana',
    'Featherstonehaugh',
    'atorvastatin',
    'Lipid panel',
    'blood pressure log',
    DRAFT,
  ].join('|'),
  'i',
);

const recordPages = ['Test results', 'Medications', 'Documents', 'Care summaries'];

const settled = (page: Page) => expect(page.getByRole('progressbar')).toHaveCount(0);

/** Opens the record's lists and the inbox, and returns all the text that they showed. */
const tour = async (page: Page) => {
  let seen = '';
  const read = async () => {
    await settled(page);
    seen += await page.locator('body').textContent();
  };
  await openTab(page, 'My health');
  for (const name of recordPages) {
    await press(page, name);
    await expect(page.getByRole('heading', { name }).last()).toBeVisible();
    await read();
    await press(page, 'Back');
  }
  await openTab(page, 'Messages');
  await expect(page.getByTestId('messages-list')).toBeVisible();
  await read();
  return seen;
};

const stored = (page: Page) => page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));

test('after a change of patient nothing of the first is on a screen, in a request or in storage', async ({
  page,
}) => {
  await startSignedIn(page, maximiliana);
  expect(await tour(page)).toMatch(hers);
  await page.getByRole('button', { name: /blood pressure log/ }).click();
  await page.getByRole('textbox').fill(DRAFT);
  await press(page, 'Back');
  await press(page.getByRole('alertdialog'), 'Discard');
  await expect.poll(() => stored(page)).toMatch(hers);

  await signOut(page);
  await signIn(page, ben);
  const sent: string[] = [];
  page.on('request', request => sent.push(`${request.url()} ${request.postData()}`));
  expect(await tour(page)).not.toMatch(hers);
  expect(sent.join('\n')).not.toMatch(hers);
  expect(await stored(page)).not.toMatch(hers);
});
