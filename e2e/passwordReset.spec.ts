import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { followMail } from './inbox';
import { expectAccessible, expectHome, openNewApp, press, signIn, startSignedIn, test } from './world';

const { maximiliana } = samplePatients;
const NEW_PASSWORD = 'Rainy.Day.2027';

const field = (page: Page, label: string) => page.getByRole('textbox', { name: label, exact: true });

const changePassword = async (page: Page, password: string) => {
  await field(page, 'New password').fill(password);
  await field(page, 'Confirm password').fill(password);
  await press(page, 'Change password');
};

const expectRefusal = async (page: Page) => {
  const alert = page.getByRole('alertdialog', { name: 'Error' });
  await expect(alert).toContainText('Something went wrong');
  await press(alert, 'OK');
  await expect(field(page, 'Confirm password')).not.toBeEmpty();
};

test('a forgotten password is replaced through the e-mail’s link, once', async ({ page, world }) => {
  test.slow();
  await openNewApp(page);
  await press(page, 'Forgot password');
  // Keyboards add a blank after an address that they suggest.
  await field(page, 'Email address').fill(`${maximiliana.email} `);
  await expectAccessible(page);
  await world.traffic.fail('SendPasswordReset', { error: { message: 'Mail is down' }, times: 1 });
  await press(page, 'Send reset link');
  await expect(page.getByRole('alertdialog')).toContainText('Mail is down');
  await press(page, 'OK');
  await press(page, 'Send reset link');
  await expect(page.getByText('max***na@patients.example')).toBeVisible();

  const app = await followMail(page, 'Choose a new password');
  await field(app, 'New password').fill('rainy-1');
  await expect(app.getByText('A symbol (! @ # $ & * .)')).toBeVisible();
  await field(app, 'New password').fill('rainy.1');
  await expect(app.getByLabel('Met', { exact: true })).toHaveCount(3);
  await expect(field(app, 'Confirm password')).not.toBeEditable();
  await field(app, 'New password').fill(NEW_PASSWORD);
  await expect(app.getByLabel('Met', { exact: true })).toHaveCount(5);
  await expectAccessible(app);
  const refusal = { data: { updateUserPassword: { errors: [{ code: 400, message: 'Used before' }] } } };
  await world.traffic.fail('UpdateUserPassword', { body: refusal, times: 1 });
  await changePassword(app, NEW_PASSWORD);
  await expectRefusal(app);
  await press(app, 'Change password');
  await expect(app.getByText('Password Updated')).toBeVisible();

  const again = await followMail(page, 'Choose a new password');
  await changePassword(again, 'Second.Try.2027');
  await expectRefusal(again);
  await again.close();

  await signIn(app, { ...maximiliana, password: NEW_PASSWORD });
  await expect(app.getByText('Upcoming visits', { exact: true })).toBeVisible();
  // The tab that asked for the e-mail reloads. A browser that is closed meanwhile can hang.
  await expectHome(page);
  expect(await world.patients.find(maximiliana.email)).toMatchObject({ password: NEW_PASSWORD });
  expect(JSON.stringify(await world.traffic.requests('/host/graphql'))).not.toContain(NEW_PASSWORD);
});

test('a signed-in patient changes the password without a link, even if the answer is lost', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 504/);
  await startSignedIn(page, maximiliana, 'dev/app?screen=ConfirmForgotPassword');
  await world.traffic.fail('UpdateUserPassword', { isAnswerLost: true, times: 1 });
  await changePassword(page, NEW_PASSWORD);
  await expect(page.getByText('Password Updated')).toBeVisible();
  await expectHome(page);
  expect(await world.patients.find(maximiliana.email)).toMatchObject({ password: NEW_PASSWORD });
});
