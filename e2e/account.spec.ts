import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { turnUnlockOn } from './lock';
import {
  addBiometrics,
  button,
  expectAccessible,
  expectHome,
  expectNoToast,
  heading,
  openNewApp,
  openTab,
  press,
  setVisibility,
  skipSignIn,
  startSignedIn,
  test,
} from './world';

const { ben, maximiliana } = samplePatients;

/** The row of a list that shows this text. */
const row = (page: Page, text: string) => page.getByRole('button').filter({ hasText: text });
const toggle = (page: Page, name: string) => page.getByRole('switch', { name });
const refusal = (field: string, message: string) => ({
  body: { data: { [field]: { errors: [{ code: 400, message }] } } },
  times: 1,
});

const openCard = async (page: Page, card: string) => {
  await openTab(page, 'My account');
  await press(page, card);
};

const expectNewTab = async (page: Page, name: string, address: RegExp) => {
  const [tab] = await Promise.all([page.context().waitForEvent('page'), press(page, name)]);
  await expect(tab).toHaveURL(address);
  await tab.close();
};

test.describe('the account tab', () => {
  test('opens bills and insurance, and hides them when their flags are off', async ({ page, world }) => {
    await startSignedIn(page, maximiliana);
    await openTab(page, 'My account');
    await expect(button(page, 'Billing and payments')).toBeVisible();
    await expectAccessible(page);
    await page.getByText(/^Version /).click({ clickCount: 12 });
    await expect(page.getByText('0.13.4')).toBeVisible();
    await press(page, 'Insurance');
    await expect(page.getByText('Evergreen').first()).toBeVisible();
    await page.reload();
    await openCard(page, 'Billing and payments');
    await expect(page.getByText('for 6 open bills')).toBeVisible();

    await world.analytics.setSwitches({ billing_enabled: 'false', insurance_enabled: 'false' });
    await page.reload();
    await openTab(page, 'My account');
    await expect(button(page, 'Account settings')).toBeVisible();
    await expect(button(page, /^(Insurance|Billing and payments)$/)).toHaveCount(0);
  });

  test('leads to the portal for legacy billing and for caregivers', async ({ page, world }) => {
    await world.analytics.setSwitches({ billing_enabled: 'legacy' });
    await startSignedIn(page, ben);
    await openCard(page, 'Billing and payments');
    await expectNewTab(page, 'Pay with Patient Portal', /pages\/portal$/);
    await expectNewTab(page, 'Pay with statement code', /\/statement\/\?src=statement$/);
    await press(page, 'View FAQ');
    await expect(button(page, /^Call .* billing$/)).toHaveCount(2);
    await press(page, 'Back');
    await expect(heading(page, 'Billing')).toBeHidden();
    await press(page, 'Back');

    await press(page, 'Caregiver access');
    await expectNewTab(page, 'Open Athena Patient Portal', /pages\/portal$/);
    await page.getByRole('link', { name: 'Caregiver Access FAQs' }).click();
    await expect(heading(page, 'FAQ')).toBeVisible();
    await expect(heading(page, 'Caregiver access')).toBeHidden();
    await press(page, 'Back');
    await expect(row(page, 'Ben Ortega')).toBeVisible();
  });

  test('offers retry and log out when the service layer is down', async ({ page, expectProblem }) => {
    expectProblem(/./);
    const cutOff = () => page.route('**/service-layer/graphql*', route => route.abort());
    await cutOff();
    await startSignedIn(page, ben);
    await openTab(page, 'My account');
    await expect(heading(page, 'We were unable to load your account details')).toBeVisible();
    await page.unroute('**/service-layer/graphql*');
    await press(page, 'Try again');
    await expect(row(page, 'Ben Ortega')).toBeVisible();

    await cutOff();
    await page.reload();
    await openTab(page, 'My account');
    await expect(heading(page, 'We were unable to load your account details')).toBeVisible();
    await press(page, 'Log out');
    await expect(page.getByText('Sign in to your account')).toBeVisible();
  });

  test('offers log out while the service layer hangs', async ({ page, world }) => {
    await world.traffic.fail('GET_PATIENT_DEMOGRAPHICS', { silent: true });
    await startSignedIn(page, ben);
    await openTab(page, 'My account');
    await press(page, 'Log out');
    await expect(button(page, /^Sign in/)).toBeVisible();
  });
});

test.describe('the settings', () => {
  const NEW_EMAIL = 'benjamin@patients.example';
  const NEW_PASSWORD = 'Rainy.Day.2027';

  const openProvider = async (page: Page, name: RegExp) => {
    const [provider] = await Promise.all([page.waitForEvent('popup'), button(page, name).click()]);
    return provider;
  };

  const finishAtProvider = async (
    provider: Page,
    label: string,
    value: string,
    who: { email: string; password: string } = ben,
  ) => {
    await provider.getByLabel('Email address').fill(who.email);
    await provider.getByLabel('Password').fill(who.password);
    await press(provider, 'Sign in');
    await provider.getByLabel(label).fill(value);
    await press(provider, 'Send code');
    await provider.getByLabel('Verification code').fill('123456');
    await Promise.all([provider.waitForEvent('close'), press(provider, 'Verify').catch(() => {})]);
  };

  const changeAtProvider = async (
    page: Page,
    name: RegExp,
    ...change: [label: string, value: string, who?: { email: string; password: string }]
  ) => finishAtProvider(await openProvider(page, name), ...change);

  const reopen = async (page: Page) => {
    await page.reload();
    await openCard(page, 'Account settings');
  };

  for (const hasUnlock of [true, false]) {
    test(`a new e-mail address and password leave biometric unlock ${hasUnlock ? 'on' : 'off'}`, async ({
      page,
      world,
    }) => {
      test.slow();
      await addBiometrics(page);
      await startSignedIn(page, ben);
      await openCard(page, 'Account settings');
      const unlock = toggle(page, 'Biometric unlock');
      if (hasUnlock) await turnUnlockOn(page, ben);

      await changeAtProvider(page, /^Email/, 'New email address', NEW_EMAIL);
      await expect(page.getByText('Email address updated')).toBeVisible();
      await expect(row(page, NEW_EMAIL)).toBeVisible();
      await reopen(page);
      await expect(unlock).toBeChecked({ checked: hasUnlock });

      await press(page, 'Change password');
      await page.getByRole('textbox', { name: 'New password', exact: true }).fill(NEW_PASSWORD);
      await page.getByRole('textbox', { name: 'Confirm password', exact: true }).fill(NEW_PASSWORD);
      await button(page, 'Change password').last().click();
      await expect(page.getByText('Password Updated')).toBeVisible();
      await reopen(page);
      await expect(unlock).toBeChecked({ checked: hasUnlock });
      expect(await world.patients.find(NEW_EMAIL)).toMatchObject({ password: NEW_PASSWORD });
    });
  }

  test('another patient who signs in on the provider’s page doesn’t inherit the stored password', async ({
    page,
  }) => {
    await addBiometrics(page);
    await startSignedIn(page, ben);
    await openCard(page, 'Account settings');
    await turnUnlockOn(page, ben);
    await changeAtProvider(page, /^Email/, 'New email address', NEW_EMAIL, maximiliana);
    await expectHome(page);
    await reopen(page);
    await expect(toggle(page, 'Biometric unlock')).not.toBeChecked();
  });

  test('a new phone number is saved, and a refusal shows an error', async ({ page, world }) => {
    await startSignedIn(page, ben);
    await world.traffic.fail('UserAccount', { error: { message: 'Down' } });
    await openCard(page, 'Account settings');
    await expect(heading(page, 'Something went wrong')).toBeVisible();
    await expect(button(page, /^Email/)).toHaveCount(0);
    await world.traffic.repair();
    await press(page, 'Try again');
    await expect(row(page, ben.email)).toBeVisible();

    await world.traffic.fail('UpdateMFAPhoneNumber', refusal('updateMFAPhoneNumber', 'No'));
    await changeAtProvider(page, /^Phone number/, 'New phone number', '6025550170');
    await expect(page.getByText('Something went wrong, please try again.')).toBeVisible();
    await changeAtProvider(page, /^Phone number/, 'New phone number', '6025550171');
    await expect(page.getByText('Phone number updated')).toBeVisible({ timeout: 10_000 });
    await expect(row(page, '6025550171')).toBeVisible();
    expect((await world.patients.find(ben.email))?.mfaPhone).toBe('6025550171');
  });

  test('the provider’s window holds nobody up, and what is changed there later counts', async ({
    page,
    world,
  }) => {
    await startSignedIn(page, ben);
    await openCard(page, 'Account settings');
    const forgotten = await openProvider(page, /^Email/);
    await changeAtProvider(page, /^Phone number/, 'New phone number', '6025550171');
    await expect(page.getByText('Phone number updated')).toBeVisible();
    expect(forgotten.isClosed()).toBe(true);
    const emailWindow = await openProvider(page, /^Email/);
    await press(page, 'Back');
    await expect(heading(page, 'Account settings')).toBeHidden({ timeout: 2000 });
    await finishAtProvider(emailWindow, 'New email address', NEW_EMAIL);
    await expect(page.getByText('Email address updated')).toBeVisible();
    expect(await world.patients.find(NEW_EMAIL)).toMatchObject({ mfaPhone: '6025550171' });
  });

  test('offer to verify the e-mail address until its link has been opened', async ({
    page,
    context,
    world,
  }) => {
    await world.patients.change(ben.email, { emailVerificationStatus: 'notVerified' });
    await startSignedIn(page, ben);
    await openCard(page, 'Account settings');
    await press(page, 'Resend email');
    await expect(page.getByText('Email verification sent')).toBeVisible();
    const [inbox] = await Promise.all([context.waitForEvent('page'), press(page, 'Verify email')]);
    const link = await inbox.getByRole('link', { name: 'Confirm my address' }).first().getAttribute('href');
    await inbox.close();
    const followLink = () =>
      page.evaluate(href => {
        location.hash = new URL(href, location.href).hash;
      }, link ?? '');
    await world.traffic.fail('UpdateVerification', { error: { message: 'Down' }, times: 1 });
    await followLink();
    await expect(page.getByText('Your email address couldn’t be verified.')).toBeVisible();
    await followLink();
    await expect(button(page, 'Finish')).toBeVisible();
    await press(page, 'Close');
    await expectHome(page);
    await page.evaluate(() => history.replaceState(null, '', location.pathname));
    await followLink();
    await expect(button(page, 'Finish')).toBeVisible();
    await expectNoToast(page, 'Your email address couldn’t be verified.');
    await reopen(page);
    await expect(row(page, ben.email)).toBeVisible();
    await expect(button(page, "I'll do it later")).toBeHidden();
  });
});

test('with push blocked, e-mail can still be chosen; once allowed, a push arrives', async ({
  page,
  context,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 504/);
  await startSignedIn(page, ben);
  await openCard(page, 'Notifications');
  const warning = page.getByRole('link', { name: 'Push notifications are currently disabled' });
  const email = toggle(page, 'Email');
  await expect(warning).toBeVisible();
  await expect(email).toBeChecked();
  await expectAccessible(page);
  await email.click();
  const off = { emailNotification: false };
  await expect
    .poll(async () => (await world.traffic.requests('UpdateNotificationPreference')).at(-1)?.body)
    .toEqual({ input: { appointmentReminders: off, patientInformation: off } });
  await expect(email).toHaveAttribute('aria-busy', 'false');

  await page.reload();
  await openCard(page, 'Notifications');
  await expect(email).not.toBeChecked();
  const refused = {
    updateNotificationPreference: {
      notificationPreference: null,
      errors: [{ code: 400, message: 'Not now' }],
    },
  };
  // Turned on and off again by a service whose answers are lost.
  await world.traffic.fail('UpdateNotificationPreference', { isAnswerLost: true, times: 2 });
  for (const checked of [true, false]) {
    await email.click();
    await expect(email).toHaveAttribute('aria-busy', 'false');
    await expect(email).toBeChecked({ checked });
  }
  await world.traffic.fail('UpdateNotificationPreference', { body: { data: refused }, times: 1 });
  await email.click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(email).not.toBeChecked();

  // Requesting the permission turns e-mail on, whatever the result.
  await toggle(page, 'Push notifications').click();
  await press(page, 'OK');
  await expect(email).toBeChecked();

  const registrations = async () => (await world.traffic.requests('registerDevice')).length;
  const before = await registrations();
  await setVisibility(page, 'hidden');
  await context.grantPermissions(['notifications']);
  await setVisibility(page, 'visible');
  await expect(warning).toBeHidden();
  await expect(toggle(page, 'Push notifications')).toBeChecked();
  await expect.poll(registrations).toBe(before + 1);
  await world.notifications.push(ben.email, { body: 'Your results are in' });
  await expect(page.getByText('Your results are in')).toBeVisible({ timeout: 15_000 });

  await setVisibility(page, 'hidden');
  await context.clearPermissions();
  await context.grantPermissions([]);
  await setVisibility(page, 'visible');
  await expect(warning).toBeVisible();
  await expect.poll(() => world.notifications.registrations()).toEqual([]);

  // After a "Skip" on the home tab, the warning leads to the app's own question first.
  const skipTime = `${new URL(page.url()).pathname}settings/permissionSkipTimestamp`;
  await page.evaluate(key => localStorage.setItem(key, `${Date.now()}`), skipTime);
  await warning.click();
  await press(page, 'Allow notifications');
  await expect.poll(() => page.evaluate(key => localStorage.getItem(key), skipTime)).toBeNull();
});

test('a guest reads the FAQ, also after a failed request', async ({ page, world, expectProblem }) => {
  expectProblem(/./);
  await openNewApp(page);
  await skipSignIn(page);
  await world.traffic.fail('GetFaqContent', { status: 503 });
  await button(page, /FAQ/).click();
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(button(page, 'Health records')).toBeVisible();
  await world.traffic.repair();
  await press(page, 'Try again');
  await expect(button(page, 'How do I pay my bill?')).toBeVisible();
  await expect(button(page, 'What does a video visit cost?')).toBeHidden();
  await press(page, 'Visits');
  await press(page, 'What does a video visit cost?');
  await expect(page.getByText('That depends on your insurance.')).toBeVisible();
  await expect(button(page, 'How do I pay my bill?')).toBeHidden();
});

test('an unknown question leads to the others', async ({ page }) => {
  await startSignedIn(page, ben, 'dev/app?screen=FaqDetail&id=999');
  await press(page, 'See all questions');
  await expect(button(page, 'How do I pay my bill?')).toBeVisible();
});

test('feedback survives a failure and arrives under its topic’s title', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/./);
  const text = page.getByRole('textbox', { name: 'Feedback' });
  const topic = page.getByRole('spinbutton', { name: 'Topic' });
  const send = async (title: string, feedback: string) => {
    await text.fill(feedback);
    await expect(button(page, 'Submit')).toBeDisabled();
    await topic.click();
    await page.getByText(title).click();
    await press(page, 'Submit');
  };
  await world.traffic.fail('GetFeedbackTopics', { status: 503 });
  await startSignedIn(page, ben);
  await openCard(page, 'Share your feedback');
  await expect(button(page, 'Try again')).toBeVisible();
  await world.traffic.repair();
  await press(page, 'Try again');
  await expect(heading(page, 'Something went wrong')).toBeHidden();

  await world.traffic.fail('CreateFeedback', refusal('createFeedback', 'No'));
  await send('Report a problem', 'The map is blank');
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await expect(text).toHaveValue('The map is blank');
  await press(page, 'Submit');
  await expect(heading(page, 'Thank you for reporting this issue!')).toBeVisible();

  await press(page, 'Submit more feedback');
  await expect(text).toBeEmpty();
  await expect(topic).toContainText('Select a feedback topic');
  await world.traffic.fail('CreateFeedback', { isAnswerLost: true, times: 1 });
  await send('Something else', 'Lovely');
  await expect(page.getByText('we can’t tell whether your feedback was sent')).toBeVisible();
  await press(page, 'Submit');
  await expect(heading(page, 'Thank you for your feedback!')).toBeVisible();
  await press(page, 'Return to home page');
  await expectHome(page);
  expect(await world.feedback.received()).toMatchObject([
    { topic: 'Report a problem', feedback: 'The map is blank' },
    { topic: 'Something else', feedback: 'Lovely' },
    { topic: 'Something else', feedback: 'Lovely' },
  ]);
});
