import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { signInWithPassword, turnUnlockOn } from './lock';
import { routeSamples } from './routeSamples';
import {
  addBiometrics,
  expectHome,
  goAwayFor,
  openNewApp,
  openTab,
  press,
  setVisibility,
  signIn,
  test,
} from './world';

const { ben, walter } = samplePatients;

/** Something that only the patient may see: the upcoming visit. */
const records = (page: Page) => page.getByText('Amara Lindqvist, MD');

let recognise: Awaited<ReturnType<typeof addBiometrics>>['recognise'];

/** A patient on a device with enrolled biometrics and biometric unlock on. */
test.beforeEach(async ({ page }) => {
  ({ recognise } = await addBiometrics(page));
  await page.clock.install();
  await openNewApp(page);
  await signIn(page, ben);
  await openTab(page, 'My account');
  await press(page, 'Account settings');
  await turnUnlockOn(page, ben);
});

test('after more than 5 minutes away only the patient gets back in', async ({ page, expectProblem }) => {
  expectProblem(/status of 400/);
  await press(page, 'Back');
  await openTab(page, 'Home');
  await expect(records(page)).toBeVisible();
  await recognise(false);
  await goAwayFor(page, '04:55');
  await expect(records(page)).toBeVisible();
  await goAwayFor(page, '05:01');
  await expect(records(page)).toBeHidden();
  await expect(page.getByRole('button', { name: 'Skip for now' })).toBeHidden();

  await press(page, 'Sign in');
  await signInWithPassword(page, { ...ben, password: 'wrong' });
  await expect(page.getByText('Invalid username or password')).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Welcome to' })).toBeVisible();
  await page.goBack();
  await page.goForward();
  await expect(page.getByRole('heading', { name: 'Sign in with your existing account' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Sign in with your existing account' })).toBeVisible();
  await page.evaluate(() => {
    location.hash = `link=${encodeURIComponent('https://app.example/emailVerification/4711/')}`;
  });
  await expect(records(page)).toBeHidden();

  await signInWithPassword(page, ben);
  await expect(page.getByRole('heading', { name: 'Verify your email' })).toBeVisible();
});

test('a different patient who signs in at the lock screen has their own account checked', async ({
  page,
  expectProblem,
}) => {
  expectProblem(/./);
  await recognise(false);
  await goAwayFor(page, '05:01');
  await press(page, 'Sign in');
  await signInWithPassword(page, walter);
  await expect(page.getByRole('heading', { name: 'Unable to connect to account' })).toBeVisible();
});

test('a locked-out patient requests a reset link and signs out to follow it', async ({ page, world }) => {
  await recognise(false);
  await goAwayFor(page, '05:01');
  await press(page, 'Forgot password');
  await page.getByLabel('Email address').fill(ben.email);
  await press(page, 'Send reset link');
  await expect(page.getByText('***@patients.example')).toBeVisible();
  expect((await world.inbox.messages())[0]).toMatchObject({ to: ben.email, subject: 'Reset your password' });
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Welcome to' })).toBeVisible();

  await page.evaluate(() => {
    location.hash = `link=${encodeURIComponent('https://app.example/passwordReset?token=abc')}`;
  });
  await press(page.getByRole('alertdialog', { name: 'Reset your password' }), 'Sign out');
  await expect(page.getByRole('heading', { name: 'Create a new password' })).toBeVisible();
  await press(page, 'Back');
  await expectHome(page);
  await expect(records(page)).toBeHidden();
});

/** The page's visible text, and what the Tab key can reach. */
const withinReach = async (page: Page) => {
  const tabStops = new Set<string>();
  for (let presses = 0; presses < 6; presses++) {
    await page.keyboard.press('Tab');
    tabStops.add(await page.evaluate(() => document.activeElement?.closest('body *')?.textContent ?? ''));
  }
  tabStops.delete('');
  return {
    text: await page.locator('body').innerText(),
    frames: await page.locator('iframe:visible').count(),
    tabStops: [...tabStops].sort(),
  };
};

const pressAll = async (page: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) await press(page, name);
};

interface Overlay {
  screen: string;
  open?: (page: Page) => Promise<unknown>;
  /** One of its texts. */
  shows: string;
}

/** Each kind of thing that renders above or apart from the screens. The waiting room has a journey of its own. */
const overlays: Record<string, Record<string, Overlay>> = {
  host: {
    picker: {
      screen: 'FeedbackStack',
      open: page => page.getByRole('spinbutton', { name: 'Topic' }).click(),
      shows: 'Report a problem',
    },
    'action sheet': {
      screen: 'TelehealthAttachments',
      open: page => press(page, /^Attach (a )?file$/),
      shows: 'Choose a file',
    },
    dialog: {
      screen: 'DecisionFlow',
      open: page => pressAll(page, 'Follow-up visit', 'Close'),
      shows: 'Are you sure you want to exit?',
    },
    'date picker': {
      screen: 'DecisionFlow',
      open: async page => {
        await press(page, 'New symptom or illness');
        await page.getByRole('radio', { name: 'No', exact: true }).click();
        await press(page, 'Continue');
        await page.getByRole('spinbutton', { name: 'When did they start?' }).click();
      },
      shows: 'Confirm',
    },
    'PDF viewer': { screen: 'PdfViewer', shows: 'Letter' },
    'vendor’s page': { screen: 'TelehealthTermsOfUse', shows: 'Terms of Use' },
  },
  package: {
    'sheet of choices': {
      screen: 'Dashboard',
      open: page => pressAll(page, /9:30 am/, /Get directions/),
      shows: 'Copy address',
    },
    toast: {
      screen: 'Dashboard',
      open: page => pressAll(page, /9:30 am/, 'Cancel visit', 'Yes, cancel visit'),
      shows: 'Your visit has been canceled.',
    },
    menu: {
      screen: 'ProfileHome',
      open: page => pressAll(page, 'Billing and payments', 'Menu'),
      shows: 'Help',
    },
    'full-screen sheet': {
      screen: 'MyHealthHome',
      open: page => pressAll(page, 'Medications', /^My pharmacy/),
      shows: 'Change preferred pharmacy',
    },
    notice: {
      screen: 'MyHealthHome',
      open: async page => {
        await pressAll(page, 'Medications', /^cetirizine/);
        await page.getByText('Need to transfer a prescription?').click();
      },
      shows: 'Transfer prescriptions',
    },
    alert: {
      screen: 'Dashboard',
      open: async page => {
        await openTab(page, 'Messages');
        await press(page, /Welcome/);
        await page.getByRole('textbox').fill('A draft');
        await press(page, 'Back');
      },
      shows: 'Discard message?',
    },
  },
};

/** A clock that was set back locks the app without running any timer, so a toast is still there. */
const lockAtOnce = async (page: Page) => {
  await recognise(false);
  await setVisibility(page, 'hidden');
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) - 10_000);
  await setVisibility(page, 'visible');
  await expect(page.getByRole('heading', { name: 'Welcome to' })).toBeVisible();
};

test('a failure behind the lock is told after unlocking, and the typed text is still there', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 500/);
  await page.goto('dev/app');
  await expect(records(page)).toBeVisible();
  await page.evaluate("app.jump('FeedbackStack')");
  await page.getByRole('spinbutton', { name: 'Topic' }).click();
  await page.getByText('Report a problem').click();
  const feedback = page.getByRole('textbox', { name: 'Feedback' });
  await feedback.fill('The map is upside down');
  await world.traffic.fail('CreateFeedback', { delay: 3000, status: 500 });
  const hasFailed = page.waitForResponse(response => response.status() === 500);
  await press(page, 'Submit');
  await expect.poll(() => world.traffic.requests('CreateFeedback')).toHaveLength(1);
  await lockAtOnce(page);
  await hasFailed;
  await page.clock.runFor('00:20');
  const notice = page.getByText(/we can’t tell whether your feedback was sent/);
  await expect(notice).toBeHidden();

  await recognise(true);
  await press(page, 'Sign in');
  await expect(notice).toBeVisible();
  await expect(feedback).toHaveValue('The map is upside down');
});

for (const [owner, kinds] of Object.entries(overlays)) {
  test(`nothing that the ${owner} has open can be read or reached above the lock`, async ({ page }) => {
    test.slow();
    await lockAtOnce(page);
    const lockAlone = await withinReach(page);
    for (const [kind, { screen, open, shows }] of Object.entries(kinds)) {
      await test.step(kind, async () => {
        await recognise(true);
        await page.goto('dev/app');
        await expect(page.getByRole('button', { name: /\d:\d\d [ap]m/ }).first()).toBeVisible();
        await page.evaluate(`app.jump('${screen}', ${JSON.stringify(routeSamples[screen])})`);
        await open?.(page);
        await expect(page.getByText(shows, { exact: true }).last()).toBeVisible();
        await lockAtOnce(page);
        await expect.poll(() => withinReach(page)).toEqual(lockAlone);
      });
    }
  });
}

test('on a small phone the locked screen scrolls to its button', async ({ page }) => {
  await recognise(false);
  await page.setViewportSize({ width: 320, height: 480 });
  await page.reload();
  await page.getByLabel('Email address').hover();
  await page.mouse.wheel(0, 500);
  await expect(page.getByRole('button', { name: 'Sign in', exact: true })).toBeInViewport({ ratio: 1 });
});

test('biometrics unlock the app at launch and after time in the background', async ({ page }) => {
  await page.reload();
  await expect(records(page)).toBeVisible();
  await goAwayFor(page, '05:01');
  await expect(records(page)).toBeVisible();
});

test('offline, a successful biometric prompt still unlocks the app', async ({ page, expectProblem }) => {
  expectProblem(/ERR_FAILED/);
  await page.route('**/token', route => route.abort());
  await page.reload();
  await expect(records(page)).toBeVisible();
});

test('a patient who can’t unlock signs out, and the password reset link then opens', async ({ page }) => {
  await recognise(false);
  // The link launches the app.
  await page.evaluate(() =>
    history.replaceState(
      null,
      '',
      `#link=${encodeURIComponent('https://app.example/passwordReset?token=abc')}`,
    ),
  );
  await page.reload();
  await press(page.getByRole('alertdialog', { name: 'Reset your password' }), 'Cancel');
  await press(page, 'Close');
  await expect(page.getByRole('heading', { name: 'Create a new password' })).toBeVisible();
});

test('a patient who signed out can sign in with biometrics at the next launch', async ({ page }) => {
  await press(page, 'Back');
  await press(page, 'Log out');
  await expect(page.getByRole('button', { name: 'Sign in / Join Kestrel Health' })).toBeVisible();
  await recognise(false);
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Sign in with your existing account' })).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Welcome to' })).toBeVisible();
  await recognise(true);
  await press(page, 'Sign in');
  await expect(records(page)).toBeVisible();
});

test('a guest who comes back by a password reset link stays there when the biometric prompt has ended', async ({
  page,
}) => {
  await press(page, 'Back');
  await press(page, 'Log out');
  await expect(page.getByRole('button', { name: 'Sign in / Join Kestrel Health' })).toBeVisible();
  // Playwright can't set the clock while the window of the sign-out is closing.
  await expect.poll(() => page.context().pages()).toHaveLength(1);
  await recognise(false);
  await setVisibility(page, 'hidden');
  await page.clock.fastForward('05:01');
  await page.evaluate(() => {
    location.hash = `link=${encodeURIComponent('https://app.example/passwordReset?token=abc')}`;
  });
  const password = page.getByLabel('New password');
  await password.fill('Rainy');
  await setVisibility(page, 'visible');
  await page.clock.runFor(2000);
  await expect(password).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Welcome to' })).toBeHidden();
});

test('a clock that was set back locks the app, and a mandatory update reappears after unlocking', async ({
  page,
  world,
}) => {
  const update = page.getByRole('dialog', { name: 'Update available' });
  await world.status.setVersion({ mandatoryVersion: '2.0.0' });
  await page.reload();
  await expect(update).toBeVisible();

  await recognise(false);
  await setVisibility(page, 'hidden');
  await page.clock.setSystemTime(Date.now() - 60_000);
  await setVisibility(page, 'visible');
  await expect(page.getByRole('heading', { name: 'Welcome to' })).toBeVisible();
  await expect(update).toBeHidden();

  await recognise(true);
  await press(page, 'Sign in');
  await expect(update).toBeVisible();
});
