import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openTelehealthAt } from './telehealth';
import { field } from './telehealthSteps';
import { APP_GRANT, press, type Steering, test } from './world';

const { ben, maximiliana } = samplePatients;

interface Change {
  name: string;
  /** Opens the step from which the change is sent, and fills it in. */
  open: (page: Page, world: Steering) => Promise<unknown>;
  button: string | RegExp;
  /** The request, as the sandbox logs it. */
  request: string;
  /** What somebody who has left reads after a failure; null if there is nothing to tell. */
  notice: RegExp | null;
}

const NOT_SAVED = /Your last answer for the video visit couldn’t be saved/;

const visitStep = (
  screen: string,
  call: string,
  fillIn: (page: Page) => Promise<unknown>,
  button: string | RegExp = 'Continue',
): Change => ({
  name: screen,
  open: async (page, world) => {
    await openTelehealthAt(page, world, ben, 'Dashboard');
    await page.evaluate(`app.jump('${screen}')`);
    await fillIn(page);
  },
  button,
  request: `/telehealth/${call}`,
  notice: NOT_SAVED,
});

const changes: Change[] = [
  visitStep('TelehealthReasonForVisit', 'setReasonForVisit', page => field(page, 'Reason').fill('A cough')),
  visitStep('TelehealthAllergies', 'updateAllergies', page =>
    page.getByRole('checkbox', { name: 'Aspirin' }).click(),
  ),
  visitStep('TelehealthCallbackNumber', 'updateCallbackNumber', page =>
    field(page, 'Phone number').fill('6025550199'),
  ),
];

const here = (page: Page) => page.evaluate('app.currentScreen()');
const goBack = (page: Page) => page.evaluate('app.goBack()');

for (const { name, open, button, request, notice } of changes) {
  test(`${name}: pressed twice, left, failed after leaving, and followed by another patient`, async ({
    page,
    world,
  }) => {
    test.slow();
    const sent = async () => (await world.traffic.requests(request)).length;
    const pressLate = async (failure?: 'fails') => {
      const error = failure && { message: 'Down' };
      await world.traffic.fail(request, {
        delay: 1500,
        times: 1,
        ...(request.startsWith('/telehealth')
          ? { body: failure && { error: { code: 'REFUSED', message: 'Down' } } }
          : { error }),
      });
      await press(page, button);
    };
    await open(page, world);
    const step = await here(page);

    await pressLate();
    await page.getByRole('button', { name: button, exact: true }).dispatchEvent('click');
    await goBack(page);
    await expect(page.getByText('Finishing…').or(page.getByText('Nothing'))).toBeVisible();
    await expect.poll(() => here(page)).not.toBe(step);
    const left = await here(page);
    expect(await sent()).toBe(1);
    await page.waitForTimeout(500);
    expect(await here(page)).toBe(left);

    await open(page, world);
    await pressLate('fails');
    await goBack(page);
    if (notice) await expect(page.getByText(notice)).toBeVisible();

    await open(page, world);
    await pressLate('fails');
    const { access_token, refresh_token } = await world.identity.issueTokens(maximiliana.email, APP_GRANT);
    const answer = page.waitForResponse(
      response =>
        response.url().includes(request) || Boolean(response.request().postData()?.includes(request)),
    );
    await page.evaluate(`app.signIn('${access_token}', '${refresh_token}')`);
    await answer;
    await expect.poll(() => here(page)).toBe('Dashboard');
    if (notice) await expect(page.getByText(notice)).toHaveCount(0);
  });
}
