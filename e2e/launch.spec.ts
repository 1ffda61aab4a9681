import { type BrowserContext, expect, type Request } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { expectHome, heading, openNewApp, signIn, signOut, test } from './world';

const { ben } = samplePatients;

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

test('an offline launch keeps the patient signed in, and retries when the network is back', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/ERR_FAILED|push registration/);
  await openNewApp(page);
  await signIn(page, ben);
  await expectHome(page);
  await page.route(/graphql|token/, route => route.abort());
  await page.clock.install();
  const isCheck = (request: Request) => Boolean(request.postData()?.includes('GET_PATIENT_DEMOGRAPHICS'));
  await Promise.all([page.waitForEvent('requestfailed', isCheck), page.reload()]);
  await expectHome(page);
  const asked = async () => (await world.traffic.requests('GET_PATIENT_DEMOGRAPHICS')).length;
  const before = await asked();
  await page.unroute(/graphql|token/);
  // The retry's timer may start only after the clock has been advanced.
  const askedAfterPause = () => page.clock.fastForward('00:11').then(asked);
  await expect.poll(askedAfterPause).toBeGreaterThan(before);
  await expectHome(page);
});

test('a link that needs a patient opens after the sign-in, and is dropped if the sign-in is abandoned', async ({
  page,
  context,
}) => {
  await openNewApp(page);
  const first = await startByLink(context, 'page/emailVerification/4711/');
  await first.question.getByRole('button', { name: 'Cancel' }).click();
  await signIn(first.page, ben);
  await expectHome(first.page);
  await signOut(first.page);
  await expect(heading(first.page, 'Verify your email')).toBeHidden();

  const second = await startByLink(context, 'page/emailVerification/4711/');
  await signIn(second.page, ben, () => second.question.getByRole('button', { name: 'Sign in' }).click());
  await expect(heading(second.page, 'Verify your email')).toBeVisible();
});
