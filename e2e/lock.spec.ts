import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { addBiometrics, goAwayFor, openNewApp, openTab, press, setVisibility, signIn, test } from './world';

const { ben, walter } = samplePatients;

/** Something that only the patient may see: the upcoming visit. */
const records = (page: Page) => page.getByText('Amara Lindqvist, MD');

let recognise: Awaited<ReturnType<typeof addBiometrics>>['recognise'];

const signInWithPassword = async (page: Page, password: string, email = ben.email) => {
  await page.getByLabel('Email address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await press(page, 'Sign in');
};

/** A patient on a device with enrolled biometrics and biometric unlock on. */
test.beforeEach(async ({ page }) => {
  ({ recognise } = await addBiometrics(page));
  await page.clock.install();
  await openNewApp(page);
  await signIn(page, ben);
  await openTab(page, 'My account');
  await press(page, 'Account settings');
  await page.getByRole('switch').click();
  await page.getByLabel('Enter password').fill(ben.password);
  await press(page, 'Confirm password');
  await expect(page.getByRole('switch')).toBeChecked();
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
  await signInWithPassword(page, 'wrong');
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

  await signInWithPassword(page, ben.password);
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
  await signInWithPassword(page, walter.password, walter.email);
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
  await expect(page.getByRole('heading', { name: 'Book a visit' })).toBeVisible();
  await expect(records(page)).toBeHidden();
});

test('a sheet that is open when the app locks closes', async ({ page }) => {
  await press(page, 'Back');
  await openTab(page, 'Home');
  await records(page).click();
  await page.getByText('Get directions').click();
  await expect(page.getByText('Copy address')).toBeVisible();
  await recognise(false);
  await goAwayFor(page, '05:01');
  await expect(page.getByRole('heading', { name: 'Welcome to' })).toBeVisible();
  await expect(page.getByText('Copy address')).toBeHidden();
});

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
  await page.reload();
  await expect(page.getByLabel('Email address')).toBeVisible();
  await page.evaluate(() => {
    location.hash = `link=${encodeURIComponent('https://app.example/passwordReset?token=abc')}`;
  });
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
