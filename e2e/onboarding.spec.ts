import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { confirmPassword, signInWithPassword, turnUnlockOn } from './lock';
import {
  addBiometrics,
  expectAccessible,
  expectHome,
  heading,
  openNewApp,
  openTab,
  press,
  pressSignIn,
  signIn,
  test,
} from './world';

const { ben, maximiliana, newcomer, walter } = samplePatients;

const text = (page: Page, words: string) => page.getByText(words, { exact: true });

test('a guest who skips the sign-in enters their location, and isn’t asked again', async ({
  page,
  context,
}) => {
  await openNewApp(page);
  await expect(heading(page, 'Welcome to')).toBeFocused();
  await expectAccessible(page);
  await press(page, 'Skip for now');
  const address = page.getByLabel('Enter an address, city or zip code');
  await address.fill('Nowhere at all');
  await expect(text(page, 'Unable to find a matching address! Please try again.')).toBeVisible();
  await press(page, 'Use my current location');
  await expect(text(page, 'Please enable location access in your settings.')).toBeVisible();
  await address.fill('8th street');
  await expect(page.getByRole('button', { name: '16 West 8th Street, Tempe, AZ' })).toBeVisible();
  await expectAccessible(page);

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 32.2217, longitude: -110.9714 });
  await press(page, 'Use my current location');
  await expect(page.getByRole('button', { name: /^Set location \(255 West Alameda/ })).toBeVisible();
  await page.reload();
  await press(page, 'Skip for now');
  await expectHome(page);
});

test.describe('a failed sign-in says why:', () => {
  test.beforeEach(({ page }) => openNewApp(page));
  const saysAndGoesOn = async (page: Page, reason: RegExp) => {
    const alert = page.getByRole('alertdialog', { name: 'We couldn’t sign you in' });
    await expect(alert).toContainText(reason);
    await alert.getByRole('button', { name: 'OK' }).click();
    await signIn(page, ben);
    await expectHome(page);
  };

  test('the browser blocks the window', async ({ page }) => {
    await page.evaluate(() => {
      const { open } = window;
      window.open = () => {
        window.open = open;
        return null;
      };
    });
    await press(page, 'Sign in');
    await saysAndGoesOn(page, /Allow pop-ups/);
  });

  test('the code can’t be exchanged', async ({ page, world, expectProblem }) => {
    expectProblem(/status of 500/);
    await world.traffic.fail('/token', { status: 500, times: 1 });
    await signIn(page, ben);
    await saysAndGoesOn(page, /try again/);
  });
});

test.describe('a user who can’t use the app yet has a way forward:', () => {
  test('a newcomer resumes the sign-up', async ({ page }) => {
    await openNewApp(page);
    await signIn(page, newcomer);
    await expect(heading(page, 'Set up verification')).toBeVisible();
    await press(page, 'Close');
    await expectHome(page);
  });

  test('a patient without a name signs out', async ({ page, world }) => {
    const { email, password } = await world.patients.add({ phoneVerificationStatus: 'approved' });
    await openNewApp(page);
    await signIn(page, { email, password });
    const notice = page.getByRole('alertdialog', { name: 'We apologize' });
    await expect(notice).toBeVisible();
    await expectAccessible(page);
    await notice.getByRole('button', { name: 'Sign out' }).click();
    await expect(notice).toBeHidden();
    await signIn(page, ben);
    await expectHome(page);
  });

  test('a patient whom the practices don’t know opens the portal, and signs out', async ({ page }) => {
    await openNewApp(page);
    await signIn(page, walter);
    await expect(heading(page, 'Unable to connect to account')).toBeVisible();
    await expectAccessible(page);
    const portal = page.waitForEvent('popup');
    await press(page, 'Log into Athena Portal');
    await (await portal).close();
    await press(page, 'Back');
    await expectHome(page);
    await signIn(page, ben);
    await expectHome(page);
  });
});

test.describe('with biometrics', () => {
  const unlockSwitch = (page: Page) => page.getByRole('switch', { name: 'Biometric unlock' });
  const openSettings = async (page: Page) => {
    await openTab(page, 'My account');
    await press(page, 'Account settings');
  };
  const asksForPassword = (page: Page) =>
    expect(heading(page, 'Sign in with your existing account')).toBeVisible();

  let device: Awaited<ReturnType<typeof addBiometrics>>;
  test.beforeEach(async ({ page, context }) => {
    await context.grantPermissions(['notifications']);
    device = await addBiometrics(page);
    await openNewApp(page);
    await signIn(page, ben);
    await openSettings(page);
    await turnUnlockOn(page, ben);
  });

  test('a patient turns unlocking off, and on again with the right password only', async ({
    page,
    expectProblem,
  }) => {
    expectProblem(/status of 400/);
    await expectAccessible(page);
    await unlockSwitch(page).click();
    await expect(unlockSwitch(page)).not.toBeChecked();
    await unlockSwitch(page).click();
    await confirmPassword(page, 'Rainy-Day-2026');
    await expect(text(page, 'The password is invalid')).toBeVisible();
    await expectAccessible(page);
    await press(page, 'Back');
    await turnUnlockOn(page, ben);
    await page.reload();
    await expectHome(page);
  });

  test('a failed biometric prompt falls back to the password', async ({ page, expectProblem }) => {
    expectProblem(/status of 400/);
    await device.recognise(false);
    await page.reload();
    await asksForPassword(page);
    await expectAccessible(page);
    await signInWithPassword(page, { ...ben, password: 'Rainy-Day-2026' });
    await expect(text(page, 'Invalid username or password')).toBeVisible();
    await signInWithPassword(page, ben);
    await expectHome(page);
    await openSettings(page);
    await expect(unlockSwitch(page)).toBeChecked();
  });

  test('a locked patient signs out, and signs in again with biometrics', async ({ page }) => {
    await device.recognise(false);
    await page.reload();
    await asksForPassword(page);
    await press(page, 'Close');
    await expectHome(page);
    await device.recognise(true);
    await pressSignIn(page);
    await expectHome(page);
    await expect(text(page, 'Upcoming visits')).toBeVisible();
  });

  test('a guest with stored credentials can still choose another way to sign in', async ({ page }) => {
    await press(page, 'Back');
    await press(page, 'Log out');
    await expectHome(page);
    await device.recognise(false);
    await page.reload();
    await asksForPassword(page);
    await press(page, 'Back');
    await press(page, 'Skip for now');
    await expect(heading(page, 'Find Kestrel Health and Oriole care options in your area')).toBeVisible();
  });

  test('a password that was changed elsewhere must be entered again', async ({
    page,
    world,
    expectProblem,
  }) => {
    expectProblem(/status of 400/);
    await world.patients.change(ben.email, { password: 'Rainy-Day-2027' });
    await page.reload();
    await expect(page.getByText('Your saved password no longer works.')).toBeVisible();
    await signInWithPassword(page, { ...ben, password: 'Rainy-Day-2027' });
    await expectHome(page);
    await page.reload();
    await expectHome(page);
  });

  test('offline, the patient gets in with biometrics, and nobody else does', async ({
    page,
    expectProblem,
  }) => {
    expectProblem(/ERR_FAILED/);
    await device.recognise(false);
    await page.route('**/token', route => route.abort());
    await page.reload();
    await asksForPassword(page);
    await signInWithPassword(page, ben);
    await expect(
      text(page, 'We couldn’t sign you in. Please check your connection and try again.'),
    ).toBeVisible();
    await device.recognise(true);
    await press(page, 'Use biometrics');
    await expectHome(page);
  });

  test('the device owner’s biometrics don’t open another patient’s account', async ({ page }) => {
    await device.recognise(false);
    await page.reload();
    await signInWithPassword(page, maximiliana);
    await openSettings(page);
    await expect(text(page, maximiliana.email)).toBeVisible();
    await expect(unlockSwitch(page)).not.toBeChecked();
  });
});
