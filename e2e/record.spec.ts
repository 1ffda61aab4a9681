import { expect } from '@playwright/test';
import { format, parseISO } from 'date-fns';
import { samplePatients } from '../sandbox/patients/data';
import { pressForFile, textOfPdf } from './downloads';
import { openFeature } from './packageHost';
import { expectAccessible, heading, openTab, press, startSignedIn, test } from './world';

const { maximiliana } = samplePatients;

test('letters and care summaries arrive as PDFs under their own names, with their whole text', async ({
  page,
}) => {
  await startSignedIn(page, maximiliana);
  await openTab(page, 'My health');
  await press(page, 'Documents');
  const excuse = await pressForFile(page, /^Work\/School Excuse/);
  expect(excuse.name).toBe('Work School Excuse.pdf');
  expect(textOfPdf(excuse.content)).toContain(
    '• You may return after two days of rest. Sincerely, Your care team',
  );
  expect(textOfPdf((await pressForFile(page, /^Cholesterol/)).content)).toContain(
    'LDL <100 mg/dL and will test again',
  );
  await expect(page.getByText('Scanned form without text')).toHaveCount(0);
  await expectAccessible(page);

  await press(page, 'Back');
  await press(page, 'Care summaries');
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page
      .getByRole('button', { name: /Priya Raman/ })
      .first()
      .click(),
  ]);
  expect(download.suggestedFilename()).toBe('Summary of Care Record.pdf');
});

test('a patient with hundreds of letters finds the newest one first, and keeps the others while that fails', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 504/);
  const newest = page.getByTestId('document-list-item').first();
  const today = format(new Date(), 'MMM d, yyyy');
  await world.letters.add(maximiliana.email, 200);
  await page.route('**/service-layer/graphql', route =>
    route.request().postDataJSON()?.variables?.limit > 150
      ? route.fulfill({ status: 504 })
      : route.continue(),
  );
  await openFeature(page, 'documents');
  await expect(page.getByText(/^Some documents could not be loaded/)).toBeVisible();
  await expect(newest).not.toContainText(today);

  await page.unrouteAll();
  await press(page, 'Refresh');
  await expect(newest).toContainText(today);
});

for (const [days, isOffered] of [
  [20, true],
  [40, false],
] as const) {
  test(`a note for work is ${isOffered ? '' : 'not '}offered ${days} days after an urgent-care visit`, async ({
    page,
    world,
  }) => {
    const { email } = await world.patients.add({ records: 'few' });
    await world.attribution.change(email, { brands: ['ORIOLE'] });
    await world.visits.add(email, {
      startDateTime: new Date(Date.now() - days * 86_400_000).toISOString(),
      departmentId: 201,
    });
    await openFeature(page, 'documents', { patient: email.split('@')[0] });
    await expect(page.getByText('Cholesterol Results')).toBeVisible();
    await expect(page.getByText('Need a note for work or school?')).toHaveCount(Number(isOffered));
  });
}

test('policies are listed in order, and a lot number isn’t formatted as a date', async ({ page }) => {
  await openFeature(page, 'insurance');
  await expect(page.getByText(/^(Evergreen|Bluewater|Granite|Lantern|Self Pay|Inactive)/)).toHaveText([
    /Evergreen/,
    /Bluewater/,
    'Inactive',
    'Self Pay',
  ]);
  await expectAccessible(page);

  await openFeature(page, 'immunization', { brand: 'wren' });
  await press(page, /^Influenza/);
  await expect(page.getByText('1234', { exact: true })).toBeVisible();
  await expectAccessible(page);
});

for (const timezoneId of ['America/Los_Angeles', 'Asia/Tokyo']) {
  test.describe(`on a phone in ${timezoneId}`, () => {
    test.use({ timezoneId });
    test('the birth date and the day of a statement stay the same', async ({ page }) => {
      await openFeature(page, 'profile');
      await expect(page.getByText('November 03, 1958')).toBeVisible();

      const statements = page.waitForResponse(response =>
        Boolean(response.request().postData()?.includes('GET_PATIENT_STATEMENTS')),
      );
      await openFeature(page, 'billsAndPayment');
      const { items } = (await (await statements).json()).data.patient.statements;
      const shown = format(parseISO(items.at(-1).statementDate), 'MMMM d, yyyy');
      await expect(page.getByText(shown, { exact: true }).last()).toBeVisible();
    });
  });
}

test('Wren’s encounters come in pages, and one shows its summary, opens its PDF and starts a message', async ({
  page,
  world,
}) => {
  const rows = page.getByRole('button', { name: /^\w{3} \d\d, \d{4}/ });
  const scrollToAll = () =>
    expect(async () => {
      await rows.last().scrollIntoViewIfNeeded();
      await expect(rows).toHaveCount(20, { timeout: 500 });
    }).toPass();
  const pages = async () =>
    (await world.traffic.requests('GET_CARE_SUMMARY_LIST_WRN')).map(({ body }) => body);
  const all = [
    { limit: 9, offset: 0 },
    { limit: 6, offset: 9 },
    { limit: 6, offset: 15 },
  ];

  await openFeature(page, 'careSummaries', { brand: 'wren' });
  await scrollToAll();
  expect(await pages()).toEqual(all);
  await press(page, 'Refresh');
  await expect.poll(async () => (await pages()).length).toBeGreaterThan(4);
  await scrollToAll();
  expect(new Set(await rows.allTextContents()).size).toBe(20);

  await rows.first().click();
  await expect(page.getByText(/^5\sft\s7\sin/)).toBeVisible();
  await expect(page.getByText('Cardiology referral')).toBeVisible();
  await expect(heading(page, 'Upcoming visits')).toBeVisible();
  await expectAccessible(page);
  const pdf = await pressForFile(page, 'View Full Summary in PDF');
  expect(pdf.name).toMatch(/_Maximiliana-Josephine_CareSummary_\d{4}-\d\d-\d\d\.pdf$/);
  await press(page, 'Send a message');
  await expect(page.getByRole('log')).toContainText('"destination":"composeMessage"');
  await expect(page.getByRole('log')).toContainText('"providerId":"11"');
});

test('a failed page of encounters isn’t retried in a loop', async ({ page, world }) => {
  const rows = page.getByRole('button', { name: /^\w{3} \d\d, \d{4}/ });
  await page.setViewportSize({ width: 320, height: 568 });
  await openFeature(page, 'careSummaries', { brand: 'wren' });
  await expect(rows).toHaveCount(9);
  await world.traffic.fail('GET_CARE_SUMMARY_LIST_WRN', { delay: 200, error: { message: 'Down' } });
  await rows.last().scrollIntoViewIfNeeded();
  await expect(page.getByRole('log')).toContainText('Down');
  // There is no event to wait for when checking that no request follows.
  await page.waitForTimeout(1000);
  expect(await world.traffic.requests('GET_CARE_SUMMARY_LIST_WRN')).toHaveLength(2);

  await world.traffic.repair();
  // Scrolling away and back retries. Far from the end, the list unmounts its last rows.
  await rows.first().scrollIntoViewIfNeeded();
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    await expect(rows).toHaveCount(20, { timeout: 500 });
  }).toPass();
});

test('a care summary with missing parts says so, and makes up no instructions', async ({ page }) => {
  await page.route('**/service-layer/graphql', async route => {
    if (!route.request().postData()?.includes('GET_CARE_SUMMARY_DETAIL')) return route.continue();
    const json = await (await route.fetch()).json();
    const lost = ['vitals', 'patientGoals'];
    for (const part of lost) json.data.patient.encounter[part] = null;
    const errors = lost.map(part => ({ message: 'Down', path: ['patient', 'encounter', part] }));
    await route.fulfill({ json: { ...json, errors } });
  });
  await openFeature(page, 'careSummaries', { brand: 'wren' });
  await page
    .getByRole('button', { name: /^\w{3} \d\d, \d{4}/ })
    .first()
    .click();
  await expect(page.getByText('Cardiology referral')).toBeVisible();
  await expect(page.getByText('A part of this care summary could not be loaded.')).toBeVisible();
  await expect(page.getByText('Below is the summary of your visit today.')).toBeHidden();
});

test('policies whose order failed to load don’t show as “No insurance”', async ({ page }) => {
  await page.route('**/service-layer/graphql', async route => {
    if (!route.request().postData()?.includes('GET_INSURANCE')) return route.continue();
    const json = await (await route.fetch()).json();
    for (const policy of json.data.patient.insurances) policy.sequenceNumber = null;
    await route.fulfill({ json: { ...json, errors: [{ message: 'Down' }] } });
  });
  await openFeature(page, 'insurance');
  await expect(heading(page, 'Something went wrong...')).toBeVisible();
  await expect(heading(page, 'No insurance')).toHaveCount(0);
});

const lists = [
  ['insurance', 'GET_INSURANCE', 'No insurance'],
  ['immunization', 'GET_IMMUNIZATIONS', 'No immunizations'],
  ['documents', 'GET_LETTERS', 'No documents'],
  ['careSummaries', 'GET_CARE_SUMMARY_LIST_KOLO', 'No care summaries'],
];

for (const [feature, operation, emptyTitle] of lists) {
  test(`${feature} tells a failure, an unknown account and an empty list apart`, async ({ page, world }) => {
    const { email } = await world.patients.add({ records: 'none' });
    await world.traffic.fail(operation, { error: { message: 'Down', extensions: { status_code: 500 } } });
    await openFeature(page, feature, { patient: email.split('@')[0] });
    await expect(heading(page, 'Something went wrong...')).toBeVisible();
    await expect(heading(page, emptyTitle)).toHaveCount(0);

    await world.traffic.fail(operation, {
      error: { message: 'Unknown', path: ['patient'], extensions: { status_code: 404 } },
    });
    await page.reload();
    await expect(heading(page, 'Unable to connect to account')).toBeVisible();

    await world.traffic.repair();
    await page.reload();
    await expect(heading(page, emptyTitle)).toBeVisible();
  });
}
