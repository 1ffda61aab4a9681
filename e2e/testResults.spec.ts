import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { lipids } from '../sandbox/testResults/analytes';
import { pressForFile, textOfPdf } from './downloads';
import { openFeature } from './packageHost';
import { expectAccessible, openTab, press, startSignedIn, test } from './world';

const { maximiliana } = samplePatients;
const INCOMPLETE = 'Some results could not be loaded.';
const PDF_BUTTON = 'View results in PDF';

const received = (page: Page) => page.getByRole('log');

test('a patient reads a lab result and gets its report', async ({ page, world }) => {
  await startSignedIn(page, maximiliana);
  await openTab(page, 'My health');
  await press(page, 'Test results');
  await expect(page.getByRole('button', { name: /, 20\d\d$/ })).toContainText([
    'Lipid panel',
    'X-ray, chest',
    'Annual wellness panel',
    'Electrocardiogram',
    'Influenza',
  ]);
  await expect(page.getByText(INCOMPLETE)).toHaveCount(0);
  await expectAccessible(page);

  // The report waits for the patient's name.
  await world.traffic.fail('GET_DEMOGRAPHICS', { delay: 4000, times: 1 });
  await press(page, /^Lipid panel/);
  await expect(page.getByText('Ordered by Amara Lindqvist, MD')).toBeVisible();
  await expect(page.getByText(/^(High|Normal)$/)).toHaveText(['High']);
  await expect(page.getByText('Normal range: 100-199 mg/dL').last()).toBeVisible();
  await expect(page.getByText('Send a message')).toHaveCount(0);
  await expectAccessible(page);

  const report = await pressForFile(page, PDF_BUTTON);
  expect(report.name).toBe('Lipid panel.pdf');
  const text = textOfPdf(report.content);
  for (const expected of [maximiliana.firstName, '11/03/1958', ...lipids.map(({ value }) => ` ${value} `)]) {
    expect(text.replaceAll('- ', '-')).toContain(expected);
  }

  // This one has the same id as the lab result.
  await press(page, 'Back');
  await press(page, /^X-ray, chest/);
  expect(textOfPdf((await pressForFile(page, 'Share')).content)).toContain('No acute disease');

  // A long title leaves the header's buttons free, and a long report keeps its last value.
  await press(page, 'Back');
  await press(page, /^Annual wellness panel/);
  expect(textOfPdf((await pressForFile(page, 'Share')).content)).toContain('1.22');
  await press(page, 'Back');
});

test('a stored page arrives byte for byte, a broken one shows an error, and nothing is offered without one', async ({
  page,
  world,
}) => {
  await openFeature(page, 'testResults');
  for (const [title, kind, id, name, event] of [
    [/^Skin biopsy/, 'lab', 7004, 'Skin biopsy.pdf', 'viewLabAttachment'],
    [/^Electrocardiogram/, 'imaging', 7002, 'Electrocardiogram.png', 'viewImagingAttachment'],
  ] as const) {
    await press(page, title);
    const [, base64] = (await world.testResults.page(maximiliana.email, kind, id)).split(',');
    expect(await pressForFile(page, PDF_BUTTON)).toEqual({ name, content: atob(base64) });
    await expect(received(page)).toContainText(`recordEvent ${event} {"source":"myHealth"`);
    await press(page, 'Back');
  }

  await press(page, /^Allergy panel/);
  await press(page, PDF_BUTTON);
  await expect(page.getByText('An unknown error occurred.')).toBeVisible();
  await press(page, 'Back');

  await press(page, /^Urine culture/);
  await expect(page.getByText('Your results have not been reviewed yet')).toBeVisible();
  await expect(page.getByRole('button', { name: /Share|PDF/ })).toHaveCount(0);
  await press(page, 'Back');

  await world.traffic.fail('GET_IMAGING_RESULT_PAGE', { error: { message: 'Down' } });
  await press(page, /^MRI/);
  await expect(page.getByText('A part of this result could not be loaded.')).toBeVisible();
  await expect(page.getByText(/^Ordered by/)).toBeVisible();
  await press(page, 'Back');

  await world.traffic.fail('GET_LAB_RESULT_DETAIL', { error: { message: 'Down' } });
  await press(page, /^Lipid panel/);
  await expect(page.getByText('Something went wrong...')).toBeVisible();
});

test('lab results say that the list is incomplete when imaging has failed', async ({ page, world }) => {
  await world.traffic.fail('GET_IMAGING_RESULT_LIST', { error: { message: 'Down' } });
  await openFeature(page, 'testResults');
  await expect(page.getByRole('button', { name: /^Lipid panel/ })).toBeVisible();
  await expect(page.getByText(INCOMPLETE)).toBeVisible();
});

test('an urgent-care result has the guide in Kestrel, and chat and messages in Wren', async ({
  page,
  context,
}) => {
  await openFeature(page, 'testResults');
  await press(page, /^Influenza/);
  await expect(page.getByText('Oriole care team')).toBeVisible();
  await expect(page.getByText('Ordered by')).toHaveCount(0);
  const [guide] = await Promise.all([
    context.waitForEvent('response', response => response.url().endsWith('.pdf')),
    page.getByRole('link', { name: 'See this guide' }).click(),
  ]);
  expect(guide.headers()['content-type']).toBe('application/pdf');

  await openFeature(page, 'testResults', { brand: 'wren' });
  await press(page, /Chat with us/);
  await press(page, /^Influenza/);
  await press(page, 'Send a message');
  await expect(page.getByText('Negative result?')).toHaveCount(0);
  await expect(received(page)).toContainText('navigate {"destination":"liveChat","params":{}}');
  await expect(received(page)).toContainText(
    'navigate {"destination":"composeMessage","params":{"source":"labresult","testResultType":"labresult","testResultId":"7003","redirect-to":"native"}}',
  );
});
