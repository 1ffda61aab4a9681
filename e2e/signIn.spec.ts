import { expect, type Page } from '@playwright/test';
import { SENT_CODE } from '../sandbox/inbox/messages';
import { samplePatients } from '../sandbox/patients/data';
import { openNewApp, openTab, press, pressSignIn, type Steering, signIn, signOut, test } from './world';

const { ben, maximiliana } = samplePatients;

/** The account tab names who is signed in. */
const showsPatient = async (page: Page, { firstName }: { firstName: string }) => {
  await openTab(page, 'My account');
  await expect(page.getByRole('button', { name: firstName })).toBeVisible();
};
const showsGuest = (page: Page) =>
  expect(page.getByText('Sign in to your account to see your existing appointments here.')).toBeVisible();
/** Home's last requests renew the tokens too: a reload in between would lose the new ones. */
const sendsLastRequests = async (world: Steering) => {
  for (const operation of ['SEND_PORTAL_INVITE', 'CREATE_ONLINE_CHECKIN_LINK'])
    await expect.poll(() => world.traffic.requests(operation)).toHaveLength(1);
};
/** What a guest sees at launch. */
const offersSignIn = (page: Page) =>
  expect(page.getByRole('button', { name: 'Sign in', exact: true })).toBeVisible();

/** This world's browser storage, with the prefix stripped from the keys. */
const kept = (page: Page) =>
  page.evaluate(() => {
    const prefix = location.pathname.replace(/\/$/, '');
    const ours = Object.entries(localStorage).filter(
      ([name]) => name.startsWith(prefix) && !name.endsWith('CURRENT_ROUTE_NAME'),
    );
    return Object.fromEntries(ours.map(([name, value]) => [name.slice(prefix.length), value]));
  });

test.beforeEach(({ page }) => openNewApp(page));

test('a patient signs in, stays signed in, and signs out', async ({ page, world }) => {
  await signIn(page, ben);
  await showsPatient(page, ben);
  await page.reload();
  await showsPatient(page, ben);
  const isLoggedOut = page.waitForEvent('popup').then(logoutPage => logoutPage.waitForEvent('close'));
  await signOut(page);
  await showsGuest(page);
  await isLoggedOut;
  expect(await world.traffic.requests('/logout')).toHaveLength(1);
  await page.reload();
  await offersSignIn(page);
});

test('a patient signs out where the browser blocks the logout page', async ({ page, world }) => {
  await signIn(page, ben);
  await showsPatient(page, ben);
  await page.evaluate(() => {
    window.open = () => null;
  });
  await signOut(page);
  await showsGuest(page);
  await page.reload();
  await offersSignIn(page);
  expect(await world.traffic.requests('/logout')).toEqual([]);
});

test('a patient signs out while the logout page never responds', async ({ page, world }) => {
  await signIn(page, ben);
  await world.traffic.fail('/logout', { silent: true });
  await signOut(page);
  await showsGuest(page);
  await page.reload();
  await offersSignIn(page);
});

test('the next patient finds none of the previous one’s data, but the device settings stay', async ({
  page,
}) => {
  await page.evaluate(
    address => {
      localStorage.setItem(`${location.pathname}settings/KOLO::ADDRESS`, address);
    },
    JSON.stringify({ city: 'Phoenix', lat: 0, lng: 0 }),
  );
  const asGuest = await kept(page);
  await signIn(page, maximiliana);
  await showsPatient(page, maximiliana);
  expect(Object.keys(await kept(page))).toContain('/secrets/KOLO::AUTH_KEY');
  await signOut(page);
  await showsGuest(page);
  expect(await kept(page)).toMatchObject(asGuest);
  expect(Object.keys(await kept(page))).not.toContain('/secrets/KOLO::AUTH_KEY');
  await signIn(page, ben);
  await showsPatient(page, ben);
  const { email, firstName, id } = maximiliana;
  expect(JSON.stringify(await kept(page))).not.toMatch(new RegExp([email, firstName, id].join('|')));
});

test('a patient who forgot the password chooses a new one in the same window', async ({ page }) => {
  const [provider] = await Promise.all([page.waitForEvent('popup'), pressSignIn(page)]);
  await provider.getByRole('link', { name: 'Forgot your password?' }).click();
  await provider.getByLabel('Email address').fill(ben.email);
  await provider.getByRole('button', { name: 'Send code' }).click();
  await provider.getByLabel('Verification code').fill(SENT_CODE);
  await provider.getByRole('button', { name: 'Verify' }).click();
  await provider.getByLabel('New password', { exact: true }).fill('Rainy-Day-2027');
  await provider.getByLabel('Confirm new password').fill('Rainy-Day-2027');
  await provider.getByRole('button', { name: 'Save password' }).click();
  await showsPatient(page, ben);
  await signOut(page);
  await showsGuest(page);
  await signIn(page, { ...ben, password: 'Rainy-Day-2027' });
  await showsPatient(page, ben);
});

test('a patient who closes the window or cancels stays a guest and can try again', async ({ page }) => {
  const [closed] = await Promise.all([page.waitForEvent('popup'), pressSignIn(page)]);
  await closed.close();
  const [cancelled] = await Promise.all([page.waitForEvent('popup'), pressSignIn(page)]);
  await cancelled.getByRole('link', { name: 'Cancel' }).click();
  await signIn(page, ben);
  await showsPatient(page, ben);
});

test('a browser without storage starts the app, and a sign-in shows an error', async ({ page }) => {
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('The disk is full', 'QuotaExceededError');
    };
  });
  await page.reload();
  await signIn(page, ben);
  await expect(page.getByRole('alertdialog', { name: 'We couldn’t sign you in' })).toBeVisible();
});

test('with 4 minutes left on the token, all requests at launch share one token request', async ({
  page,
  world,
}) => {
  await world.identity.setTokenLifetime(240);
  await signIn(page, ben);
  await showsPatient(page, ben);
  // Home's last requests must not be counted as the next launch's.
  await sendsLastRequests(world);
  await world.identity.setTokenLifetime(3600);
  const sentBefore = (await world.traffic.requests()).length;
  await page.reload();
  await showsPatient(page, ben);
  const sent = (await world.traffic.requests()).slice(sentBefore);
  const [tokenRequest, ...others] = sent.filter(({ path }) => /token$|graphql$/.test(path));
  expect(tokenRequest.body).toMatchObject({ grant_type: 'refresh_token' });
  expect(others.length).toBeGreaterThanOrEqual(4);
  expect(others.map(({ path }) => path)).not.toContain(tokenRequest.path);
  const [usedBefore] = (await world.traffic.requests('GET_PATIENT_DEMOGRAPHICS')).map(
    ({ headers }) => headers.authorization,
  );
  const used = new Set(others.map(({ headers }) => headers.authorization));
  expect([...used]).toEqual([expect.not.stringContaining(usedBefore)]);
});

test('a tenant that refuses to renew the tokens ends the session', async ({ page, world, expectProblem }) => {
  expectProblem(/status of 400/);
  await world.identity.setTokenLifetime(240);
  await signIn(page, ben);
  await showsPatient(page, ben);
  const RECORDS = '/settings/apollo-cache-persist';
  await expect.poll(async () => Object.keys(await kept(page))).toContain(RECORDS);
  await world.identity.refuseRefreshes();
  await page.reload();
  await offersSignIn(page);
  expect(Object.keys(await kept(page))).not.toContain(RECORDS);
  await page.reload();
  await offersSignIn(page);
});

test('without a network the patient stays signed in, and the next try works', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/ERR_FAILED|push registration/);
  await world.identity.setTokenLifetime(240);
  await signIn(page, ben);
  await showsPatient(page, ben);
  await sendsLastRequests(world);
  await page.route('**/token', route => route.abort());
  await page.reload();
  await openTab(page, 'My health');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await page.unroute('**/token');
  await press(page, 'Try again');
  await showsPatient(page, ben);
});
