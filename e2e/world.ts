import { randomUUID } from 'node:crypto';
import AxeBuilder from '@axe-core/playwright';
import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { type Steering, steer } from '../sandbox/steering';
import { storeSession } from './storeSession';

export type { Steering };

const worldAt = (address?: string) =>
  steer((path, body) => fetch(new URL(path, address), { method: 'POST', body }));

interface Fixtures {
  world: Steering;
  /** Allows the console and page errors that the journey causes on purpose. */
  expectProblem: (pattern: RegExp) => void;
}

/**
 * Every run of a test, including repeats and retries, gets its own world: `page.goto('')` opens it. A journey
 * fails on any unexpected console error.
 */
export const test = base.extend<Fixtures>({
  baseURL: ({ baseURL }, use) => use(`${baseURL}/w/${randomUUID().slice(0, 8)}/`),
  world: ({ baseURL }, use) => use(worldAt(baseURL)),
  expectProblem: [
    async ({ context }, use) => {
      const problems: string[] = [];
      // Playwright's recorder tries to inject a script into letter frames, which block scripts.
      const expected = [/Blocked script execution in 'about:srcdoc'/];
      context.on('console', message => message.type() === 'error' && problems.push(message.text()));
      context.on('weberror', problem => problems.push(String(problem.error().stack)));
      await use(pattern => void expected.push(pattern));
      const unexpected = problems.filter(problem => !expected.some(pattern => pattern.test(problem)));
      expect(unexpected, 'errors in the console').toEqual([]);
    },
    { auto: true },
  ],
});

/** Legacy mode runs in the page itself; the default opens a second page for every check, which is slow. */
export const axe = (page: Page) =>
  new AxeBuilder({ page }).setLegacyMode().options({ resultTypes: ['violations'] });

export const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name, exact: true });

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

export const expectHome = (page: Page) => expect(heading(page, 'Book a visit')).toBeVisible();

/** Presses the button with exactly this name, on the page or inside a dialog or row. */
export const press = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).click();

/** Fails if a toast with this text shows now. `toHaveCount(0)` would wait until it goes by itself, and pass. */
export const expectNoToast = async (page: Page, text: string | RegExp) =>
  expect(await page.getByText(text).count()).toBe(0);

/** Fails if axe finds a WCAG 2.1 AA violation on the current page; `except` skips one rule. */
export const expectAccessible = async (page: Page, { except }: { except?: string } = {}) => {
  const { violations } = await axe(page).withTags(['wcag2a', 'wcag2aa', 'wcag21aa']).analyze();
  const found = violations.filter(({ id }) => id !== except).map(({ id, nodes }) => [id, nodes[0].html]);
  expect(found, `accessibility of ${page.url()}`).toEqual([]);
};

/** The sign-in policy, and the client id of a build without settings. */
export const APP_GRANT = {
  policy: 'B2C_1A_signup_signin_rebrand',
  clientId: '5f1c2f0e-6a7b-4d3c-9b1a-0c2d4e6f8a10',
};

/**
 * Opens the app as a patient who signed in on an earlier day, for journeys that aren't about signing in.
 * `path` may name a developers' page, such as `dev/app?screen=AccountSettings`.
 */
export const startSignedIn = async (page: Page, { email }: { email: string }, path = '') => {
  await page.route('**/blank', route => route.fulfill({ contentType: 'text/html', body: '' }), { times: 1 });
  await page.goto('blank');
  await storeSession(page, await worldAt(page.url()).identity.issueTokens(email, APP_GRANT));
  await page.goto(path);
};

/** Opens the app as a fresh install, up to the screen that offers to sign in. */
export const openNewApp = async (page: Page) => {
  await page.goto('');
  await press(page, 'Skip');
  await page.getByRole('button', { name: 'Get started' }).click();
};

/** Skips the sign-in, with Phoenix as the location. */
export const skipSignIn = async (page: Page) => {
  await page.getByRole('button', { name: 'Skip for now' }).click();
  await page.getByLabel('Enter an address, city or zip code').fill('Phoenix');
  await press(page, 'Phoenix, AZ');
};

/** Opens one of the bottom tabs. */
export const openTab = (page: Page, name: 'Home' | 'My health' | 'My account' | 'Messages') =>
  page.getByRole('tablist').getByText(name, { exact: true }).click();

/** At launch the app offers the sign-in itself; later a guest reaches it from the home tab. */
export const pressSignIn = async (page: Page) => {
  const offer = button(page, 'Sign in');
  const invitation = page.getByRole('button', { name: 'Sign in / Join Kestrel Health' });
  await offer.or(invitation).first().waitFor();
  if (!(await offer.isVisible())) await invitation.first().click();
  await offer.click();
};

export const signOut = async (page: Page) => {
  await openTab(page, 'My account');
  await page.getByRole('button', { name: 'Log out' }).click();
};

/** Signs a patient in through the identity provider's window; `open` triggers the window. */
export const signIn = async (
  page: Page,
  { email, password }: { email: string; password: string },
  open = pressSignIn,
) => {
  const [provider] = await Promise.all([page.waitForEvent('popup'), open(page)]);
  const closed = provider.waitForEvent('close');
  await provider.getByLabel('Email address').fill(email);
  await provider.getByLabel('Password').fill(password);
  await provider.getByRole('button', { name: 'Sign in' }).click();
  if (provider.url().includes('MFA')) {
    await provider.getByLabel('Verification code').fill('123456');
    await provider.getByRole('button', { name: 'Verify' }).click();
  }
  await closed;
};

/** Adds a virtual authenticator, which passes the biometric prompt until told to fail. */
export const addBiometrics = async (page: Page) => {
  const browser = await page.context().newCDPSession(page);
  await browser.send('WebAuthn.enable');
  const { authenticatorId } = await browser.send('WebAuthn.addVirtualAuthenticator', {
    options: {
      protocol: 'ctap2',
      transport: 'internal',
      hasUserVerification: true,
      isUserVerified: true,
      automaticPresenceSimulation: true,
    },
  });
  return {
    recognise: (isUserVerified: boolean) =>
      browser.send('WebAuthn.setUserVerified', { authenticatorId, isUserVerified }),
  };
};

export const setVisibility = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate(visibilityState => {
    Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** Sends the app to the background for that long, on the journey's fake clock. */
export const goAwayFor = async (page: Page, time: string) => {
  await setVisibility(page, 'hidden');
  await page.clock.fastForward(time);
  await setVisibility(page, 'visible');
};
