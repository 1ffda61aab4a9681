import { type BrowserContext, expect, type Page, type Request } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openNewApp, press, signIn, signOut, skipSignIn, test } from './world';

const { ben, newcomer, walter } = samplePatients;

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const offersSignIn = (page: Page) => expect(heading(page, 'Welcome to')).toBeVisible();
const isHome = (page: Page) => expect(heading(page, 'Book a visit')).toBeVisible();

/** A link in an e-mail opens a new tab, which has had no user activation yet. */
const startByLink = async (context: BrowserContext, path: string) => {
  const page = await context.newPage();
  // Playwright's own commands count as user activation.
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'userActivation', { value: { isActive: false } }),
  );
  await page.goto(`#link=${encodeURIComponent(`https://app.kestrelhealth.example/${path}`)}`);
  return { page, question: page.getByRole('alertdialog', { name: 'Sign in' }) };
};

test.describe('without reduced motion', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('the first launch plays the intro and shows the tutorial; a later one opens the tabs', async ({
    page,
  }) => {
    await page.goto('');
    await expect(page.locator('canvas')).toBeVisible();
    await expect(page.getByRole('button')).toHaveCount(0);
    await press(page, 'Skip');
    await press(page, 'Get started');
    await offersSignIn(page);
    await page.reload();
    await offersSignIn(page);
    await skipSignIn(page);
    await isHome(page);
  });

  test('an intro that never finishes doesn’t block the app', async ({ page, expectProblem }) => {
    expectProblem(/ERR_FAILED|wasm/i);
    await page.route('**/*.wasm', route => route.abort());
    await page.goto('');
    await expect(page.getByRole('button', { name: 'Skip' })).toBeVisible({ timeout: 8000 });
  });
});

test('an unfinished sign-up resumes at the phone number', async ({ page }) => {
  await openNewApp(page);
  await signIn(page, newcomer);
  await expect(heading(page, 'Set up verification')).toBeVisible();
  await press(page, 'Close');
  await isHome(page);
});

test('an account without a name that can’t be completed offers to sign out', async ({ page, world }) => {
  const nameless = await world.patients.add({ phoneVerificationStatus: 'approved' });
  await openNewApp(page);
  await signIn(page, nameless);
  await press(page, 'Sign out');
  await isHome(page);
  await expect(page.getByRole('button', { name: 'Sign in / Join Kestrel Health' })).toBeVisible();
});

test('an account that the endpoint doesn’t know ends on a screen with a way back', async ({
  page,
  expectProblem,
}) => {
  expectProblem(/./);
  await openNewApp(page);
  await signIn(page, walter);
  await press(page, 'Back');
  await isHome(page);
  await expect(page.getByRole('button', { name: 'Sign in / Join Kestrel Health' })).toBeVisible();
});

test('an offline launch keeps the patient signed in, and retries when the network is back', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/ERR_FAILED|push registration/);
  await openNewApp(page);
  await signIn(page, ben);
  await isHome(page);
  await page.route(/graphql|token/, route => route.abort());
  await page.clock.install();
  const isCheck = (request: Request) => Boolean(request.postData()?.includes('GET_PATIENT_DEMOGRAPHICS'));
  await Promise.all([page.waitForEvent('requestfailed', isCheck), page.reload()]);
  await isHome(page);
  const asked = async () => (await world.traffic.requests('GET_PATIENT_DEMOGRAPHICS')).length;
  const before = await asked();
  await page.unroute(/graphql|token/);
  // The retry's timer may start only after the clock has been advanced.
  const askedAfterPause = () => page.clock.fastForward('00:11').then(asked);
  await expect.poll(askedAfterPause).toBeGreaterThan(before);
  await isHome(page);
});

test('a link that needs a patient opens after the sign-in, and is dropped if the sign-in is abandoned', async ({
  page,
  context,
}) => {
  await openNewApp(page);
  const first = await startByLink(context, 'page/emailVerification/4711/');
  await first.question.getByRole('button', { name: 'Cancel' }).click();
  await signIn(first.page, ben);
  await isHome(first.page);
  await signOut(first.page);
  await expect(heading(first.page, 'Verify your email')).toBeHidden();

  const second = await startByLink(context, 'page/emailVerification/4711/');
  await signIn(second.page, ben, () => second.question.getByRole('button', { name: 'Sign in' }).click());
  await expect(heading(second.page, 'Verify your email')).toBeVisible();
});
