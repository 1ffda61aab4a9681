import { openNewApp, signIn } from '../e2e/world.ts';
import { samplePatients } from '../sandbox/patients/data.ts';

/** Signs Ben in on a new phone. Resolves once his next visit is on screen and stored for the next start. */
export const openSignedIn = async (browser, baseURL) => {
  const context = await browser.newContext({
    baseURL,
    viewport: { width: 390, height: 844 },
    timezoneId: 'America/Phoenix',
    reducedMotion: 'reduce',
    permissions: [],
  });
  const page = await context.newPage();
  const visitCard = page.getByRole('button', { name: /9:30 am/ });
  await openNewApp(page);
  await signIn(page, samplePatients.ben);
  await visitCard.waitFor();
  await page.waitForFunction(() =>
    Object.entries(localStorage).some(
      ([name, value]) => /apollo-cache/.test(name) && /startDateTime/.test(value),
    ),
  );
  return { page, visitCard };
};
