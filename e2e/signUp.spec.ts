import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { followMail } from './inbox';
import {
  expectAccessible,
  expectHome,
  heading,
  openNewApp,
  openTab,
  press,
  signIn,
  startSignedIn,
  test,
} from './world';

const { ben, newcomer } = samplePatients;
const ada = { email: 'ada.quill@patients.example', password: 'Rainy.Day.2027' };

const field = (page: Page, label: string) => page.getByRole('textbox', { name: label, exact: true });
const text = (page: Page, words: string) => page.getByText(words, { exact: true });
const signInButton = (page: Page) => press(page, 'Sign in');

/** The stored care-search address. */
const careAddress = (page: Page) =>
  page.evaluate(() =>
    JSON.parse(
      localStorage.getItem(`${location.pathname.match(/^\/w\/[^/]+/)}/settings/KOLO::ADDRESS`) ?? '{}',
    ),
  );

const fillAddress = async (page: Page) => {
  await field(page, 'Street address').fill('55 North Center');
  await press(page, /^55 North Center Street/);
  await expect(field(page, 'Zip code')).toHaveValue('85201');
};

const fillSignUp = async (page: Page) => {
  await openNewApp(page);
  await press(page, 'Create an account');
  await field(page, 'First name').fill('Ada');
  await field(page, 'Last name').fill('Quill');
  await field(page, 'Date of birth').pressSequentially('04211987');
  await field(page, 'Mobile number').pressSequentially('6025550100');
  await page.getByLabel('Legal sex as listed on government-issued ID').click();
  await text(page, 'Female').click();
  await expect(page.getByRole('radio', { name: 'Male', exact: true })).toHaveCount(0);
  await fillAddress(page);
  await field(page, 'Email').fill(` ${ada.email} `);
  await field(page, 'Password').fill(ada.password);
  await field(page, 'Confirm Password').fill(ada.password);
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await page.getByRole('checkbox').click();
};

const enterCode = async (page: Page, code: string) => {
  await field(page, 'Code').fill(code);
  await press(page, 'Continue');
};

for (const backEnd of ['true', 'legacy']) {
  test(`a new patient signs up and verifies phone number and e-mail address (flag "${backEnd}")`, async ({
    page,
    world,
  }) => {
    test.slow();
    await world.analytics.setSwitches({ signup_slayer_enabled: backEnd });
    await fillSignUp(page);
    await expectAccessible(page);
    await press(page, 'Continue');
    await expect(heading(page, 'Account created')).toBeVisible();
    await signIn(page, ada, signInButton);

    await expect(field(page, 'Phone number')).toHaveValue('6025550100');
    await expectAccessible(page);
    await field(page, 'Phone number').fill('+16025550199');
    await press(page, 'Continue');
    await enterCode(page, '123456');
    await expect(text(page, 'Email verification sent')).toBeVisible();
    await expectAccessible(page);

    const app = await followMail(page, 'Confirm my address');
    await expect(text(app, 'Email notifications enabled!')).toBeVisible();
    await press(app, 'Finish');
    await expectHome(app);
    expect((await careAddress(app)).lat).toBe(backEnd === 'true' ? 33.4151 : undefined);
    await openTab(app, 'My account');
    await expect(app.getByText('Ada Quill')).toBeVisible();

    expect(await world.patients.find(ada.email)).toMatchObject({
      password: ada.password,
      dateOfBirth: '1987-04-21',
      gender: 'FEMALE',
      phone: '6025550100',
      mfaPhone: '6025550199',
      address: { line1: '55 North Center Street', city: 'Mesa', state: 'AZ', postalCode: '85201' },
      emailVerificationStatus: 'approved',
      phoneVerificationStatus: 'approved',
    });
    expect(await world.traffic.requests(backEnd === 'true' ? 'CreatePatient' : 'CreateUser')).toHaveLength(1);
    expect(JSON.stringify(await world.traffic.requests('/host/graphql'))).not.toContain(ada.password);
  });
}

test('a press counts although it makes an error appear above', async ({ page }) => {
  await openNewApp(page);
  await press(page, 'Create an account');
  await field(page, 'Password').fill(ada.password);
  await field(page, 'Confirm Password').fill('Rainy.Day.2028');
  await page.getByRole('checkbox').click({ delay: 100 });
  await expect(page.getByText('The passwords you entered don’t match.')).toBeVisible();
  await expect(page.getByRole('checkbox')).toBeChecked();
});

test('a password that is still being repeated isn’t called a mismatch', async ({ page }) => {
  await openNewApp(page);
  await press(page, 'Create an account');
  await field(page, 'Password').fill(ada.password);
  // On a slow processor the first field hears late that it was left.
  await field(page, 'Confirm Password').hover();
  await page.mouse.down();
  await page.keyboard.type(ada.password.slice(0, 5));
  await page.mouse.up();
  await page.keyboard.type(ada.password.slice(5));
  await expect(field(page, 'Confirm Password')).toHaveValue(ada.password);
  await page.waitForTimeout(300);
  await expect(page.getByText('The passwords you entered don’t match.')).toHaveCount(0);
});

test('a sign-up that fails says why, and keeps the form', async ({ page, world, expectProblem }) => {
  test.slow();
  expectProblem(/ERR_FAILED/);
  const dialog = (name: string) => page.getByRole('dialog', { name });
  await fillSignUp(page);
  await field(page, 'Confirm Password').fill('Rainy.Day.2028');
  await field(page, 'Confirm Password').blur();
  await press(page, 'Continue');
  await expect(page.getByText('The passwords you entered don’t match.')).toBeVisible();
  await field(page, 'Password').fill('Rainy.Day.2028');
  await expect(page.getByText('The passwords you entered don’t match.')).toBeHidden();
  await field(page, 'First name').fill('A');
  await press(page, 'Continue');
  await expect(field(page, 'First name')).toBeFocused();
  await expect(text(page, 'Must be at least 2 characters')).toBeInViewport();
  await field(page, 'First name').fill('Ada');
  expect(await world.traffic.requests('CreatePatient')).toEqual([]);

  await page.route('**/service-layer/graphql', route => route.abort(), { times: 1 });
  await press(page, 'Continue');
  await press(dialog('We can’t tell whether your account was created'), 'Ok');

  await world.patients.add({ firstName: 'Ada', lastName: 'Quill', dateOfBirth: '1987-04-21' });
  await press(page, 'Continue');
  await expect(dialog('Something went wrong')).toContainText('already has an account');
  await press(dialog('Something went wrong'), 'Ok');

  await field(page, 'Email').fill(ben.email);
  await press(page, 'Continue');
  await expect(dialog('Email already in use')).toBeVisible();
  await signIn(page, ben, () => press(dialog('Email already in use'), 'Log in'));
  await expect(text(page, 'Upcoming visits')).toBeVisible();
});

test('the legacy sign-up reports an e-mail address in use, and who may have an account signs in', async ({
  page,
  world,
  expectProblem,
}) => {
  test.slow();
  expectProblem(/status of 504/);
  await world.analytics.setSwitches({ signup_slayer_enabled: 'legacy' });
  await fillSignUp(page);
  await world.traffic.fail('CreateUser', { body: { data: { createUser: null } }, times: 1 });
  await press(page, 'Continue');
  await press(page.getByRole('dialog', { name: 'We apologize' }), 'Ok');
  await field(page, 'Email').fill(ben.email);
  await press(page, 'Continue');
  await press(page.getByRole('dialog', { name: 'Email already in use' }), 'Sounds good');
  await expect(field(page, 'Date of birth')).toHaveValue('04/21/1987');

  await field(page, 'Email').fill(ada.email);
  await world.traffic.fail('CreateUser', { isAnswerLost: true, times: 1 });
  await press(page, 'Continue');
  await press(page.getByRole('dialog', { name: 'We can’t tell whether your account was created' }), 'Ok');
  await press(page, 'Continue');
  const inUse = page.getByRole('dialog', { name: 'Email already in use' });
  await expect(inUse).toContainText('perhaps the one you have just created');
  await signIn(page, ada, () => press(inUse, 'Log in'));
  await expectHome(page);
});

test('wrong codes, too many requests and a failed number update don’t end the verification', async ({
  page,
  world,
}) => {
  await world.traffic.fail('UserAccount', { delay: 3000 });
  await startSignedIn(page, newcomer);
  await field(page, 'Phone number').fill('6025550111');
  await page.waitForResponse(response => Boolean(response.request().postData()?.includes('UserAccount')));
  await expect(field(page, 'Phone number')).toHaveValue('6025550111');
  await field(page, 'Phone number').fill(newcomer.phone);
  await press(page, 'Continue');
  await enterCode(page, '654321');
  await expect(text(page, 'Code invalid')).toBeVisible();
  await world.traffic.fail('SendVerification', { delay: 1500, times: 1 });
  await press(page, 'Resend code');
  await press(page, 'Edit phone number');
  await expect(field(page, 'Phone number')).toHaveValue(newcomer.phone);
  await press(page, 'Continue');
  await expect(field(page, 'Code')).toHaveValue('');
  for (let request = 4; request <= 6; request++) {
    await press(page, 'Resend code');
    await expect.poll(() => world.traffic.requests('SendVerification')).toHaveLength(request);
  }
  await press(page.getByRole('dialog', { name: 'Request limit reached' }), 'Sounds good');

  const refusal = { data: { updateMFAPhoneNumber: { errors: [{ message: 'Try later' }] } } };
  await world.traffic.fail('UpdateMFAPhoneNumber', { body: refusal, times: 1 });
  await enterCode(page, '123456');
  await expect(text(page, 'Something went wrong, please try again.')).toBeVisible();
  await press(page, 'Continue');
  await expect(heading(page, 'Verify your email')).toBeVisible();
  expect(await world.traffic.requests('UpdateVerification')).toHaveLength(2);
  expect(await world.patients.find(newcomer.email)).toMatchObject({ mfaPhone: newcomer.phone });
  await press(page, 'Close');
  await expect(page.getByRole('button', { name: 'Create an account' })).toBeVisible();
});

test('an e-mail that failed isn’t reported as sent, and "Back" doesn’t send a second one', async ({
  page,
  world,
}) => {
  const limit = {
    data: { sendVerification: { verification: null, errors: [{ code: 422, message: 'Limit' }] } },
  };
  await world.patients.change(ben.email, { emailVerificationStatus: 'notVerified' });
  await world.traffic.fail('SendVerification', { body: limit, times: 1 });
  await startSignedIn(page, ben, 'dev/app?screen=OnboardingEmailVerification');
  await expect(page.getByText('Please wait 10 minutes')).toBeVisible();
  await press(page, "I'll do it later");
  await press(page, 'Back');
  await press(page, 'Resend email');
  await expect(text(page, 'Email verification sent')).toBeVisible({ timeout: 10_000 });
  expect(await world.inbox.messages()).toMatchObject([{ to: ben.email }]);
});

test('a link from an e-mail shows what is done also when it is opened again, and closing that signs nobody out', async ({
  page,
}) => {
  const link = encodeURIComponent('https://app.example/emailVerification/4711/');
  await startSignedIn(page, ben, `#link=${link}`);
  await expect(page.getByRole('button', { name: 'Finish' })).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByText(/9:30 am/)).toBeVisible();
});

test('the demographic forms create the patient’s record, or show the refusal', async ({ page, world }) => {
  const twin = await world.patients.add({
    firstName: 'Benjamin',
    lastName: 'Reyes',
    dateOfBirth: ben.dateOfBirth,
  });
  await startSignedIn(page, ben, 'dev/app?screen=DemographicInfoStack');
  await field(page, 'First name').fill('Benjamin');
  await field(page, 'Last name').fill('Reyes');
  await press(page, 'Continue');
  await page.getByRole('radio', { name: 'Female' }).click();
  await press(page, 'Continue');
  await expect(heading(page, "Lastly, what's your home address?")).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('radio', { name: 'Female' })).toBeChecked();
  await press(page, 'Continue');
  await fillAddress(page);
  await press(page, 'Continue');
  await expect(page.getByText('already has an account')).toBeVisible();

  await world.patients.change(twin.email, { lastName: 'Other' });
  await world.traffic.fail('createPatient', { delay: 1500, times: 1 });
  await press(page, 'Continue');
  await press(page, 'Back');
  await page.getByRole('radio', { name: 'Male', exact: true }).click();
  await press(page, 'Continue');
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: /^Set location \(55 North Center/ })).toBeVisible();
  expect(await world.patients.find(ben.email)).toMatchObject({
    firstName: 'Benjamin',
    lastName: 'Reyes',
    gender: 'MALE',
    address: { line1: '55 North Center Street', postalCode: '85201' },
  });
});

test('the second try at the details starts from the account, and keeps the edited address', async ({
  page,
}) => {
  await startSignedIn(page, ben, 'dev/app?screen=OnboardingDemographicInfo');
  await expect(field(page, 'City')).toHaveValue('Tempe');
  await expect(text(page, 'Male')).toBeVisible();
  await fillAddress(page);
  await field(page, 'City').fill('Gil#bert');
  await press(page, 'Continue');
  await expect(page.getByText('The following characters are not allowed')).toBeVisible();
  await field(page, 'City').fill('Gilbert');
  await press(page, 'Continue');
  await expectHome(page);
  expect(await careAddress(page)).toMatchObject({ line1: '55 North Center Street', city: 'Gilbert', lat: 0 });
});
