import { expect, type Locator, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openFlow, openTimes } from './booking';
import { pressForFile } from './downloads';
import { signInWithPassword, turnUnlockOn } from './lock';
import { attachFile, chooseAddress, expectScreen, field } from './telehealthSteps';
import { inRequest, inStorage, onScreen, watchFiles } from './traces';
import {
  addBiometrics,
  expectHome,
  expectNoToast,
  goAwayFor,
  openTab,
  press,
  type Steering,
  signIn,
  signOut,
  startSignedIn,
  test,
} from './world';

const { ben, maximiliana } = samplePatients;

const HER_ENTRIES = { text: 'Whispered', number: '6025550177' };
const HIS_ENTRIES = { text: 'Ordinary', number: '4805550166' };
const hers = new RegExp(
  [
    ...Object.values(HER_ENTRIES),
    maximiliana.id,
    maximiliana.phone,
    'Maximiliana|Featherstonehaugh|Esplanade',
    'atorvastatin|Lipid panel|Camelback Pharmacy|1,495.10',
    'blood pressure log|Your visit summary|Copper State',
  ].join('|'),
  'i',
);

interface Patient {
  page: Page;
  entries: typeof HER_ENTRIES;
  /** Records what the screen shows once it has loaded. */
  look(): Promise<void>;
  /** Records the screen before and after typing a draft. */
  write(field: Locator, text?: string): Promise<void>;
}

/** Both patients visit the same screens, each with their own input. */
type Tour = (patient: Patient) => Promise<void>;

/** Resolves to all the text that the screens showed on the way. */
const take = async (tour: Tour, page: Page, entries: Patient['entries']) => {
  let seen = '';
  const look = async () => {
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);
    seen += await onScreen(page);
  };
  const write = async (field: Locator, text = entries.text) => {
    await field.waitFor();
    await look();
    await field.fill(text);
    await look();
  };
  await tour({ page, entries, look, write });
  return seen;
};

const jump = (page: Page, screen: string, params?: object) =>
  page.evaluate(`app.jump(${JSON.stringify(screen)}, ${JSON.stringify(params)})`);
const goHome = async (page: Page) => {
  await jump(page, 'Dashboard');
  await expectScreen(page, 'Dashboard');
};
const choose = (page: Page, name: RegExp) => page.getByRole('button', { name }).first().click();
const textArea = (page: Page) => page.locator('textarea:visible');

const recordAndAccount: Tour = async ({ page, look, write }) => {
  const cards = {
    'My health': ['Test results', 'Medications', 'My visits', 'Care summaries', 'Documents', 'Immunizations'],
    'My account': [
      /Ortega|Montgomery/,
      'Billing and payments',
      'Insurance',
      'Account settings',
      'Notifications',
    ],
  } as const;
  for (const tab of ['My health', 'My account'] as const) {
    await openTab(page, tab);
    for (const card of cards[tab]) {
      await press(page, card);
      await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
      await look();
      await press(page, 'Back');
    }
  }
  await press(page, 'Share your feedback');
  await write(field(page, 'Feedback'));
  await goHome(page);

  await openTab(page, 'My health');
  await press(page, 'Test results');
  await choose(page, /, 20\d\d$/);
  await pressForFile(page, 'View results in PDF');
  await look();
  await goHome(page);

  await openTab(page, 'My health');
  await press(page, 'Medications');
  await press(page, /^My pharmacy/);
  await press(page, 'Change preferred pharmacy');
  await write(page.getByPlaceholder('Search pharmacies'));
};

const messages: Tour = async ({ page, write }) => {
  await openTab(page, 'Messages');
  await choose(page, /blood pressure log|Welcome/);
  await write(textArea(page));
  await press(page, 'Back');
  await press(page.getByRole('alertdialog'), 'Discard');

  await press(page, 'New message');
  for (const step of [/^Request a prescription refill/, /^Amara/, /\(s\)/]) await choose(page, step);
  await write(textArea(page));
  for (let screens = 0; screens < 4; screens++) await press(page, 'Back');

  await press(page, 'New message');
  for (const step of [/^Message my provider/, /^Amara/]) await choose(page, step);
  await write(textArea(page));
};

const mailbox: Tour = async ({ page, entries, look, write }) => {
  await openTab(page, 'Messages');
  await press(page, 'Compose message');
  await press(page, 'Priya Raman');
  await press(page, 'Follow-up Question');
  await write(field(page, 'Subject'));
  await write(textArea(page));
  await press(page, 'Attach a file');
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Choose a file')]);
  await chooser.setFiles({
    name: `${entries.text}.png`,
    mimeType: 'image/png',
    buffer: Buffer.from('a picture'),
  });
  await expect(field(page, 'Attachment')).toHaveValue(`${entries.text}.png`);
  await look();
};

const booking: Tour = async ({ page, write }) => {
  await chooseAddress(page, 'Tempe', /^Tempe/);
  await openTimes(page);
  const time = page.getByRole('button', { name: /^\d+:\d\d [AP]M$/ }).nth(12);
  await expect(time).toBeVisible();
  await expect(page.getByTestId('filters-changed')).toHaveCount(0);
  await press(page, 'Change filters');
  await page.getByLabel('Change search radius').click();
  await page.getByText('Within a radius of 20 miles').click();
  await press(page, 'Filter');
  await time.click();
  await write(field(page, 'Reason'));
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: 'Schedule this appointment' })).toBeVisible();
  await goHome(page);

  await openFlow(page, 'New symptom or illness');
  await page.getByRole('radio', { name: 'No', exact: true }).click();
  await press(page, 'Continue');
  await write(page.getByRole('textbox', { name: 'Describe your symptoms' }));
};

const virtualCare: Tour = async ({ page, entries, look, write }) => {
  await chooseAddress(page, 'Tempe', /^Tempe/);
  await expectScreen(page, 'Dashboard');
  await jump(page, 'TelehealthReasonForVisit');
  await write(field(page, 'Reason'));
  await press(page, 'Continue');
  await attachFile(page, `${entries.text}.pdf`);
  for (const screen of [
    'TelehealthMedicalConditions',
    'TelehealthAllergies',
    'TelehealthVitals',
    'TelehealthPharmacy',
  ]) {
    await jump(page, screen);
    await expectScreen(page, screen);
    await look();
  }
  await jump(page, 'TelehealthMedications');
  await write(field(page, 'Search medications'));
  await jump(page, 'TelehealthCallbackNumber');
  await write(field(page, 'Phone number'), entries.number);
  await press(page, 'Continue');
  await press(page, 'Add a guest');
  await write(field(page, 'Email address'), `${entries.text}@example.com`);
  await press(page, 'Continue');
  await press(page, 'I have insurance');
  await page
    .getByRole('combobox', { name: 'Insurance provider' })
    .selectOption({ label: 'Evergreen Complete' });
  await write(field(page, 'Subscriber ID'));
  await jump(page, 'TelehealthPaymentInfo', { title: 'Payment' });
  await write(field(page, 'Name'));
};

/* The ways in which the phone changes hands. Only a sign-out needs her to leave the screen that she is on. */
type Handover = (page: Page, world: Steering) => Promise<void>;

const bySigningOut: Handover = async page => {
  await goHome(page);
  await signOut(page);
  await signIn(page, ben);
};

const atTheLock: Handover = async page => {
  await goAwayFor(page, '05:01');
  await press(page, 'Sign in');
  await signInWithPassword(page, ben);
};

const afterHerSessionEnded: Handover = async (page, world) => {
  await world.traffic.fail('/token', { status: 400, body: { error: 'invalid_grant' } });
  const logOutOpens = page.waitForEvent('popup');
  await page.clock.fastForward('02:00:00');
  await expectHome(page);
  // The clock can't be set while a page closes.
  const logOut = await logOutOpens;
  if (!logOut.isClosed()) await logOut.waitForEvent('close');
  await page.clock.setSystemTime(Date.now());
  await world.traffic.repair();
  await signIn(page, ben);
};

const cases: [name: string, Tour, Handover][] = [
  ['her record and account, after she signs out', recordAndAccount, bySigningOut],
  ['her messages, after her session ends during a draft', messages, afterHerSessionEnded],
  ['her mailbox, after he signs in at the lock', mailbox, atTheLock],
  ['her booking, after he signs in at the lock', booking, atTheLock],
  ['her virtual visit, after he signs in at the lock', virtualCare, atTheLock],
];

for (const [name, tour, handOver] of cases) {
  test(`the next patient finds nothing of ${name}`, async ({ page, world, expectProblem }) => {
    test.slow();
    if (handOver === afterHerSessionEnded) expectProblem(/status of 400/);
    if (tour === mailbox) await world.analytics.setSwitches({ messaging_enabled: 'legacy' });
    const { contacts } = await world.telehealth.held(maximiliana.email);
    await world.telehealth.change(ben.email, { contacts });
    for (const { email } of [maximiliana, ben]) await world.telehealth.prepareVisit(email, {});
    const countFiles = await watchFiles(page);
    const { recognise } = await addBiometrics(page);
    await page.clock.install();
    await startSignedIn(page, maximiliana, 'dev/app?screen=AccountSettings');
    if (handOver === atTheLock) await turnUnlockOn(page, maximiliana);
    await recognise(false);
    await expectScreen(page, 'AccountSettings');
    await press(page, 'Back');
    await goHome(page);
    expect(await take(tour, page, HER_ENTRIES)).toContain(HER_ENTRIES.text);
    expect(await inStorage(page)).toMatch(hers);

    const sent: string[] = [];
    page.on('request', request => sent.push(inRequest(request)));
    await handOver(page, world);
    await expect.poll(() => inStorage(page)).toContain(ben.id);
    await expectHome(page);
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
    expect(await onScreen(page)).not.toMatch(hers);
    expect(await countFiles()).toBe(0);

    expect(await take(tour, page, HIS_ENTRIES)).not.toMatch(hers);
    // Before that, her push registration is withdrawn in her name.
    const sinceHisSignIn = sent.slice(sent.findIndex(request => request.includes(`"sub":"${ben.id}`)));
    expect(sinceHisSignIn.length).toBeGreaterThan(1);
    expect(sinceHisSignIn.filter(request => hers.test(request))).toEqual([]);
    expect(await inStorage(page)).not.toMatch(hers);
  });
}

test('an e-mail change that ends after its patient has left doesn’t sign them in again', async ({
  page,
  world,
}) => {
  test.slow();
  await startSignedIn(page, ben);
  await openTab(page, 'My account');
  await press(page, 'Account settings');
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: /^Email/ }).click();
  const provider = await opened;
  await provider.getByLabel('Email address').fill(ben.email);
  await provider.getByLabel('Password').fill(ben.password);
  await press(provider, 'Sign in');
  await provider.getByLabel('New email address').fill('ben.ortega@patients.example');
  await press(provider, 'Send code');
  await provider.getByLabel('Verification code').fill('123456');
  const TOKENS = /update_sigin_email.*token$/;
  const isUnderWay = page.waitForRequest(TOKENS);
  const tokens = page.waitForResponse(TOKENS, { timeout: 60_000 });
  await world.traffic.fail('/token', { silent: true, times: 1 });
  await Promise.all([isUnderWay, press(provider, 'Verify').catch(() => {})]);
  await press(page, 'Back');
  await signOut(page);
  await signIn(page, maximiliana);
  await expect.poll(() => inStorage(page)).toContain(maximiliana.id);

  await world.traffic.repair();
  expect((await tokens).ok()).toBe(true);
  await openTab(page, 'My account');
  await press(page, 'Account settings');
  await expect(page.getByRole('button', { name: maximiliana.email })).toBeVisible();
  await expectNoToast(page, 'Email address updated');
  expect(await inStorage(page)).not.toContain(ben.id);
});

test('a second tab shows nothing more of a patient who has signed out in the first', async ({
  page,
  context,
}) => {
  await startSignedIn(page, maximiliana);
  const second = await context.newPage();
  await second.goto(page.url());
  await openTab(second, 'My account');
  await expect(second.getByText(/Montgomery/)).toBeVisible();
  await signOut(page);
  await expect(second.getByRole('button', { name: 'Sign in', exact: true })).toBeVisible();
});
