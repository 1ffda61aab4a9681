import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import {
  addBiometrics,
  button,
  expectAccessible,
  openTab,
  press,
  setVisibility,
  signIn,
  skipSignIn,
  startSignedIn,
  test,
} from './world';

const { ben } = samplePatients;

const line = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true });

/** Presses a button, and returns what it put on the clipboard. */
const copyWith = async (page: Page, name: string) => {
  const read = () => page.evaluate(() => navigator.clipboard.readText());
  await page.evaluate(() => navigator.clipboard.writeText('nothing yet'));
  await press(page, name);
  await expect.poll(read).not.toBe('nothing yet');
  return read();
};

const currentScreen = (page: Page) => () => page.evaluate('app.currentScreen()');

const openAsGuest = async (page: Page) => {
  await page.goto('dev/app');
  await press(page, 'Skip');
  await press(page, 'Get started');
  await skipSignIn(page);
};

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

test('a guest signs in, renews the token, and is signed out by a refused renewal', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 400/);
  await openAsGuest(page);
  await expect(line(page, 'isAuthenticated: no')).toBeVisible();
  await expect(line(page, /^userId:/)).toBeHidden();
  await signIn(page, ben, () => press(page, 'Sign In'));
  for (const text of [
    'isAuthenticated: yes',
    /^userId: \S+$/,
    `email: ${ben.email}`,
    /^linkedPhoneNumber: \d+$/,
    /^expiresAt: \d{4}-.+Z$/,
  ])
    await expect(line(page, text)).toBeVisible();
  await expectAccessible(page);

  const token = await copyWith(page, 'Copy Access Token');
  expect(token).toMatch(/^ey.+\..+\..+$/);
  await press(page, 'Refresh auth');
  await expect.poll(() => copyWith(page, 'Copy Access Token')).not.toBe(token);
  await expect(line(page, 'isAuthenticated: yes')).toBeVisible();

  await world.identity.refuseRefreshes();
  await press(page, 'Refresh auth');
  await expect(line(page, 'isAuthenticated: no')).toBeVisible();
});

test('a reset address is gone after the next launch', async ({ page }) => {
  await openAsGuest(page);
  await expect(line(page, 'isAuthenticated: no')).toBeVisible();
  await startSignedIn(page, ben, 'dev/app');
  await press(page, 'Reset Address');
  await expect(line(page, 'Phoenix')).toBeVisible();
  await page.reload();
  await expect(line(page, 'isAuthenticated: yes')).toBeVisible();
  await expect(line(page, 'Enter location')).toBeVisible();
});

test('each shortcut opens its screen', async ({ page }) => {
  const expectOpens = async (name: string, screen: string) => {
    await press(page, name);
    await expect.poll(currentScreen(page)).toBe(screen);
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);
    await page.evaluate("app.jump('Dashboard')");
  };
  await openAsGuest(page);
  await expectOpens('Join Kestrel Health + Oriole', 'OnboardingSignUp');
  await startSignedIn(page, ben, 'dev/app');
  await expectOpens('Open Storybook', 'Storybook');
  await expectOpens('Reset Password', 'ConfirmForgotPassword');
  await expectOpens('Open demographic form', 'Name');
  await expectOpens('Opt-in Email Ver', 'OnboardingEmailVerification');

  await press(page, 'Sign Out');
  await expect(line(page, 'isAuthenticated: no')).toBeVisible();
});

test('no entry of the feature list or the navigation map crashes', async ({ page }) => {
  test.setTimeout(120_000);
  const openList = async () => {
    await page.evaluate("app.jump('Dashboard')");
    await expect(button(page, 'Billing Reminder')).toBeHidden();
    await press(page, 'Open feature package');
  };
  await startSignedIn(page, ben, 'dev/app');
  await press(page, 'Open feature package');
  await press(page, 'Billing Reminder');
  for (const feature of [
    'Immunization',
    'Insurance',
    'Messaging',
    'Template',
    'Visits',
    'Webview',
    'Documents',
    'Care Summaries',
    'Medications',
    'Profile',
    'Pharmacy',
    'Test results',
    'Bills and payment',
  ]) {
    await press(page, feature);
    await expect.poll(currentScreen(page), { message: feature }).not.toBe('FeatureLandingScreen');
    await expect(page.getByRole('progressbar'), feature).toHaveCount(0);
    await openList();
  }

  await press(page, 'Navigation');
  const expectMap = () => expect.poll(currentScreen(page)).toBe('navigationMap');
  await expectMap();
  // No screen has these names.
  for (const request of ['Appointments', 'Live Chat', 'Immunizations']) await press(page, request);
  await expectMap();
  for (const request of ['Medications', 'Test results', 'My visits', 'Care Summaries', 'Documents']) {
    await button(page, request).last().click();
    await expect.poll(currentScreen(page), { message: request }).not.toBe('navigationMap');
    await press(page, 'Back');
    await expectMap();
  }
});

test('biometric unlock turns on and off, and a refused prompt changes nothing', async ({ page }) => {
  const { recognise } = await addBiometrics(page);
  const storedChoice = () =>
    page.evaluate(
      () => Object.entries(localStorage).find(([key]) => key.includes('BIOMETRIC_UNLOCK_USER_SETTINGS'))?.[1],
    );
  await startSignedIn(page, ben, 'dev/app');
  await openTab(page, 'My account');
  for (const text of ['hasHardware: yes', 'isEnrolled: yes', 'bioAuthTypeName: Multiple'])
    await expect(line(page, text)).toBeVisible();

  await recognise(false);
  await page.evaluate(() => {
    const create = navigator.credentials.create.bind(navigator.credentials);
    navigator.credentials.create = options =>
      create(options).finally(() => setTimeout(() => console.info('prompt closed')));
  });
  await Promise.all([
    page.waitForEvent('console', message => message.text() === 'prompt closed'),
    press(page, 'Enable Biometric Unlock'),
  ]);
  await expect(line(page, 'biometricUnlockEnabled: no')).toBeVisible();

  await recognise(true);
  await press(page, 'Enable Biometric Unlock');
  await expect(line(page, 'biometricUnlockEnabled: yes')).toBeVisible();
  await expect.poll(storedChoice).toBe('true');
  await press(page, 'Disable Biometric Unlock');
  await expect(line(page, 'biometricUnlockEnabled: no')).toBeVisible();
  await expect.poll(storedChoice).toBe('false');
});

test('push follows the system settings, and can be turned off and on again', async ({
  page,
  context,
  world,
}) => {
  await startSignedIn(page, ben, 'dev/app');
  await openTab(page, 'My account');
  await expect(line(page, 'Push permission: blocked')).toBeVisible();
  await expect(page.getByRole('link', { name: 'system settings' })).toBeVisible();
  await expect(button(page, 'Enable Push Notifications')).toBeHidden();
  await expectAccessible(page);

  await setVisibility(page, 'hidden');
  await context.grantPermissions(['notifications']);
  await setVisibility(page, 'visible');
  await expect(line(page, 'Push permission: granted')).toBeVisible();
  const registered = async () => JSON.stringify(await world.notifications.registrations());
  await expect.poll(registered).toContain(await copyWith(page, 'Copy push token'));

  await press(page, 'Abandon Push Permissions');
  await expect(button(page, 'Abandon Push Permissions')).toBeHidden();
  expect(await world.notifications.registrations()).toEqual([]);
  expect(await copyWith(page, 'Copy push token')).toBe('');

  await press(page, 'Enable Push Notifications');
  await expect(button(page, 'Enable Push Notifications')).toBeHidden();
  await expect.poll(() => world.notifications.push(ben.email, { body: 'Back again' })).toBe(1);
});

test('a permission that can still be requested is offered, even with a token', async ({ page }) => {
  await page.addInitScript(() => Object.defineProperty(Notification, 'permission', { value: 'default' }));
  await startSignedIn(page, ben, 'dev/app');
  await press(page, 'Skip');
  await openTab(page, 'My account');
  await expect(line(page, 'Push permission: denied')).toBeVisible();
  await expect(line(page, /^Push token: \S+$/)).toBeVisible();
  await expect(button(page, 'Enable Push Notifications')).toBeVisible();
  await expect(page.getByText('Authorization denied!')).toBeHidden();
});
