import { expect, type Locator, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openFeature } from './packageHost';
import { expectAccessible, openTab, press, startSignedIn, test } from './world';

const { ben, maximiliana } = samplePatients;

const choose = (page: Page | Locator, name: RegExp) => page.getByRole('button', { name }).first().click();
const body = (page: Page) => page.locator('textarea:visible');

const begin = async (page: Page, patient: { email: string }) => {
  await startSignedIn(page, patient);
  await openTab(page, 'Messages');
  await press(page, 'New message');
};

const send = async (page: Page, text: string) => {
  await body(page).fill(text);
  await press(page, 'Send message');
  await expect(page.getByTestId('messages-list').getByRole('button').first()).toContainText(text);
};

const toResults = async (page: Page) => {
  await press(page, 'New message');
  await choose(page, /^Message my provider/);
  await choose(page, /^Test results/);
};

test('a message reaches a provider at the chosen clinic, and a refused one keeps its text', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 504/);
  // The same words from another day aren't taken for a message that never left.
  await world.messages.write(maximiliana.email, '', 'Is this dose right?');
  await begin(page, maximiliana);
  await expectAccessible(page);
  await choose(page, /^Message my provider/);
  await choose(page, /^Theodore/);
  await expect(page.getByRole('button', { name: /^1250 South Mill Avenue/ })).toBeVisible();
  await choose(page, /^2400 East Camelback Road/);
  await body(page).fill('Is this dose right?');
  await expectAccessible(page);

  for (const failure of [
    { body: { data: { messaging: { sendNewMessage: { success: false, documentId: null } } } } },
    { status: 504 },
  ]) {
    await world.traffic.fail('SEND_NEW_MESSAGE', { ...failure, times: 1 });
    await press(page, 'Send message');
    await expect(page.getByText('Message failed to send, please try again').last()).toBeVisible();
  }
  await press(page, 'Cancel');
  await press(page.getByRole('alertdialog', { name: 'Discard message?' }), 'Cancel');
  await expect(body(page)).toHaveValue('Is this dose right?');

  await send(page, 'Is this dose right?');
  await expect(page.getByRole('tablist')).toBeVisible();
  expect((await world.messages.all(maximiliana.email)).at(-1)).toMatchObject({
    providerId: 12,
    departmentId: 102,
    messageType: 'PATIENTCASE_CLINICALQUESTION',
  });
});

test('one clinic that fails to load fails the list, and the close button returns to the inbox', async ({
  page,
  expectProblem,
}) => {
  expectProblem(/status of 500/);
  await page.route('**/v2/departments/102*', route =>
    route.fulfill({ status: 500, headers: { 'access-control-allow-origin': '*' } }),
  );
  await begin(page, maximiliana);
  await choose(page, /^Medical record updates/);
  await choose(page, /^Theodore/);
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('heading', { name: 'Messages' })).toBeVisible();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('a refill arrives with its note, which has a limit', async ({ page, world, expectProblem }) => {
  expectProblem(/status of 504/);
  await begin(page, maximiliana);
  await choose(page, /^Request a prescription refill/);
  await choose(page, /^Amara/);
  await choose(page, /\(s\)/);
  await body(page).fill('x'.repeat(3001));
  await expect(page.getByText('Character limit exceeded 3001/3000')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Submit request' })).toBeDisabled();
  await body(page).fill('Same pharmacy, please.');
  await page.getByRole('switch').click();
  await expectAccessible(page);

  await world.traffic.fail('SEND_NEW_MESSAGE', { error: { message: 'Down' }, times: 2 });
  for (const attempts of [1, 2]) {
    await press(page, 'Submit request');
    await expect.poll(() => world.traffic.requests('SEND_NEW_MESSAGE')).toHaveLength(attempts);
    await expect(page.getByText('Message failed to send, please try again')).toHaveCount(1);
  }
  expect(await world.traffic.requests('MESSAGES')).toHaveLength(1);
  // The request arrives, but its answer doesn't.
  await world.traffic.fail('SEND_NEW_MESSAGE', { isAnswerLost: true, times: 1 });
  await press(page, 'Submit request');
  await expect(page.getByRole('tablist')).toBeVisible();
  expect((await world.messages.all(maximiliana.email)).at(-1)).toMatchObject({
    providerId: 11,
    departmentId: 101,
    messageType: 'PATIENTCASE_REFILL',
    entries: [
      { text: 'Same pharmacy, please.\n\nPatient states they are completely out of this medication.' },
    ],
  });
});

test('a note that is written while the last request is still being sent outlasts its "Message sent"', async ({
  page,
  world,
}) => {
  await begin(page, maximiliana);
  for (const step of [/^Request a prescription refill/, /^Amara/, /\(s\)/]) await choose(page, step);
  await body(page).fill('Same pharmacy, please.');
  await world.traffic.fail('SEND_NEW_MESSAGE', { silent: true });
  await press(page, 'Submit request');
  await press(page, 'Back');
  await choose(page, /\(s\)/);
  await body(page).fill('And a smaller dose.');
  await world.traffic.repair();
  await expect(page.getByText(/^Message sent/)).toBeVisible();
  await expect(body(page)).toHaveValue('And a smaller dose.');

  await press(page, 'Back');
  await choose(page, /\(s\)/);
  await expect(body(page)).toHaveValue('');
});

test('a first message shows in the inbox, a refill without medications is free text, and no Oriole visit is offered for billing', async ({
  page,
  world,
}) => {
  await world.traffic.fail('GET_MEDICATIONS', {
    body: { data: { patient: { __typename: 'Patient', medications: [] } } },
  });
  // The service says so until a patient's first message has created their mailbox.
  const noMailbox = { message: 'Not found', extensions: { error: 'The requested ID does not exist' } };
  await world.traffic.fail('MESSAGES', { error: noMailbox });
  await startSignedIn(page, ben);
  await openTab(page, 'Messages');
  await press(page, 'Start a new message');
  await world.traffic.fail('MESSAGES', { delay: 0 });
  await choose(page, /^Ask a billing/);
  // One of his six visits was at Oriole.
  await expect(page.getByRole('button', { name: /day, \w+ \d/ })).toHaveCount(5);
  await press(page, 'Back');
  await choose(page, /^Request a prescription refill/);
  await choose(page, /^Amara/);
  await send(page, 'My inhaler, please.');
  expect((await world.messages.all(ben.email)).at(-1)).toMatchObject({
    providerId: 11,
    departmentId: 101,
    messageType: 'PATIENTCASE_REFILL',
  });
});

test('a phone number at the end of a line moves to the next as a whole', async ({ page, world }) => {
  await world.attribution.change(maximiliana.email, { brands: ['ORIOLE', 'KESTREL_HEALTH'] });
  await begin(page, maximiliana);
  const box = await page.getByRole('link', { name: '602-555-0181' }).boundingBox();
  expect(box?.height).toBeLessThan(30);
});

test('billing, insurance, scheduling and record messages arrive with their subject and type', async ({
  page,
  world,
}) => {
  await startSignedIn(page, maximiliana);
  await openTab(page, 'Messages');
  for (const [steps, subject, messageType] of [
    [
      [/^Ask a billing/, /day, \w+ \d/],
      /^Billing question - \d\d\/\d\d\/\d{4} visit$/,
      'PATIENTCASE_BILLING',
    ],
    [[/^Ask an insurance/, /^Claim Issue/], /^Claim Issue$/, 'PATIENTCASE_BILLING'],
    [[/^Schedule an appointment/, /^Send a message to admin/, /^Priya/], /^$/, 'PATIENTCASE_APPOINTMENT'],
    [[/^Medical record updates/, /^Amara/], /^Medical Record Update$/, 'PATIENTCASE_ADMINISTRATIVE'],
  ] as const) {
    await press(page, 'New message');
    for (const step of steps) await choose(page, step);
    await send(page, `About ${steps[0].source.slice(1)}`);
    expect((await world.messages.all(maximiliana.email)).at(-1)).toMatchObject({
      subject: expect.stringMatching(subject),
      messageType,
      ...(steps[0].source.includes('billing') && { departmentId: expect.any(Number) }),
    });
  }
});

test('a billing question is about an upcoming or past visit, and a failed visit list shows an error', async ({
  page,
  world,
}) => {
  await world.traffic.fail('GET_BILLING_APPOINTMENTS', {
    body: { data: { patient: { __typename: 'Patient', appointments: null } }, errors: [{ message: 'Down' }] },
    times: 1,
  });
  await begin(page, maximiliana);
  await choose(page, /^Ask a billing/);
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, 'Back');
  await choose(page, /^Ask a billing/);
  await expect(page.getByRole('heading', { name: 'Upcoming appointments' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Past appointments' })).toBeVisible();

  await press(page, 'Back');
  await world.traffic.fail('GET_MEDICATIONS', { error: { message: 'Down' } });
  await choose(page, /^Request a prescription refill/);
  await expect(page.getByText('Something went wrong')).toBeVisible();

  await press(page, 'Back');
  await choose(page, /^Ask an insurance/);
  await page.getByRole('link', { name: 'Insurance' }).click();
  await expect(page.getByText(/primary/i).first()).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'Claim Issue' })).toBeVisible();
});

test('without a network, stored visits and providers can still be chosen', async ({
  page,
  expectProblem,
}) => {
  expectProblem(/ERR_FAILED|ERR_INTERNET_DISCONNECTED/);
  const visits = page.getByRole('heading', { name: 'Past appointments' });
  const provider = page.getByRole('button', { name: /^Theodore/ });
  await begin(page, maximiliana);
  await choose(page, /^Ask a billing/);
  await expect(visits).toBeVisible();
  await press(page, 'Back');
  await choose(page, /^Request a prescription refill/);
  await expect(provider).toBeVisible();
  const isStored = () => Object.values(localStorage).some(value => value.includes('suggestedProviders'));
  await expect.poll(() => page.evaluate(isStored)).toBe(true);

  await page.evaluate(() => {
    for (const key of Object.keys(localStorage))
      if (/cache-(GET|SUGGESTED)/.test(key)) localStorage.removeItem(key);
  });
  await page.route('**/service-layer/graphql', route => route.abort());
  await page.reload();
  await openTab(page, 'Messages');
  await press(page, 'New message');
  await choose(page, /^Ask a billing/);
  await expect(page.getByText('Some visits could not be loaded.')).toBeVisible();
  await expect(visits).toBeVisible();
  await press(page, 'Back');
  await choose(page, /^Request a prescription refill/);
  await expect(page.getByText('Some providers could not be loaded.')).toBeVisible();
  await expect(provider).toBeVisible();
});

test('a result shows in the sheet, is asked about, and then leads to its thread', async ({ page, world }) => {
  await world.traffic.fail('GET_IMAGING_RESULT_LIST', { error: { message: 'Down' } });
  await world.analytics.setSwitches({ messaging_test_results_enabled: 'true' });
  await startSignedIn(page, ben, 'dev/app');
  await openTab(page, 'Messages');
  await toResults(page);
  await expect(page.getByText('Some results could not be loaded.')).toBeVisible();
  await choose(page, /^View /);
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  // As a tapped notification does.
  await page.evaluate("app.jump('ProfileHome')");
  await expect(sheet).toHaveCount(0);
  await openTab(page, 'Messages');
  await press(sheet, 'View results in PDF');
  await expect(sheet.locator('iframe, embed, object')).toBeVisible();
  await press(sheet, 'Select test result');
  await send(page, 'What does this mean?');
  expect((await world.messages.all(ben.email)).at(-1)?.about).toMatchObject({ documentType: 'LAB_RESULT' });

  await toResults(page);
  await page.getByRole('radio').first().click();
  await press(page, 'Select test result');
  await expect(page.getByTestId('thread-entry').last()).toContainText('What does this mean?');
});

test('the sheet shows no other result’s document, and says when one can’t be opened', async ({ page }) => {
  await openFeature(page, 'Messaging', { patient: maximiliana.email.split('@')[0] });
  await toResults(page);
  const sheet = page.getByRole('dialog');
  const openDocument = () => choose(sheet, /^View (?!more)/);
  await press(page, 'View Electrocardiogram');
  await openDocument();
  await expect(sheet.getByRole('img', { name: 'Electrocardiogram' }).first()).toBeVisible();
  await press(sheet, 'Back');
  await press(sheet, 'Close');

  await press(page, 'View Lipid panel');
  await expect(sheet.getByText('Cholesterol, total')).toBeVisible();
  await page.evaluate(() => {
    URL.createObjectURL = () => {
      throw new Error('No room for the file');
    };
  });
  await openDocument();
  await expect(sheet.getByText('An unknown error occurred.')).toBeVisible();
  await expect(sheet.getByText('Cholesterol, total')).toBeVisible();
});

test('a new patient is led to both schedulers, and has no provider to write to', async ({ page, world }) => {
  const patient = await world.patients.add({ firstName: 'Nora', lastName: 'Field' });
  await startSignedIn(page, patient);
  await openTab(page, 'Messages');
  await press(page, 'Schedule a visit');
  await expect(page.getByTestId('oriole-scheduler')).toBeVisible();
  await page.getByTestId('kestrelmd-scheduler').click();
  await expect(page.getByPlaceholder('Enter an address or zip code')).toBeVisible();

  await openFeature(page, 'MessageTeam', { patient: patient.email.split('@')[0], data: {} });
  await expect(page.getByText('Provider unavailable')).toBeVisible();
});

test('Wren’s "MessageTeam" sends a clinical question', async ({ page, world }) => {
  await openFeature(page, 'MessageTeam', { brand: 'wren', patient: ben.email.split('@')[0], data: {} });
  await choose(page, /^Amara/);
  await send(page, 'Hello');
  await expect(page.getByText('Message sent. Expect a reply in 3 - 5 business days.')).toBeVisible();
  expect((await world.messages.all(ben.email)).at(-1)?.messageType).toBe('PATIENTCASE_CLINICALQUESTION');
});
