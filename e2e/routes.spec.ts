import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { opensByItself, routeSamples, screenOf } from './routeSamples';
import { expectHome, openNewApp, skipSignIn, startSignedIn, test } from './world';

interface App {
  allScreens(): string[][];
  jump(path: string[], params?: object): void;
  currentScreen(): string | undefined;
}
const ask = <Answer>(page: Page, question: (app: App) => Answer) =>
  page.evaluate(`(${question})(globalThis.app)`) as Promise<Answer>;

for (const who of ['a patient', 'a guest']) {
  test(`every screen opens for ${who}, without an error in the console`, async ({ page }) => {
    test.setTimeout(120_000);
    if (who === 'a guest') {
      await openNewApp(page);
      await skipSignIn(page);
      await expectHome(page);
      await page.goto('dev/app');
    } else await startSignedIn(page, samplePatients.maximiliana, 'dev/app');
    // The launch offers a guest the sign-in, which would cover a screen that opened before it.
    const firstScreen = who === 'a guest' ? 'OnboardingSignIn' : 'Dashboard';
    await expect.poll(() => ask(page, app => app?.currentScreen())).toBe(firstScreen);

    const paths = await ask(page, app => app.allScreens());
    expect(paths.length).toBeGreaterThan(60);
    for (const path of paths.filter(opensByItself)) {
      const name = path.at(-1) ?? '';
      await page.evaluate(`app.jump(${JSON.stringify(path)}, ${JSON.stringify(routeSamples[name])})`);
      await expect
        .poll(() => ask(page, app => app.currentScreen()), { message: path.join(' › ') })
        .toMatch(screenOf(name));
      await expect(page.getByRole('progressbar', { name: 'Loading' }), name).toHaveCount(0);
    }
  });
}
