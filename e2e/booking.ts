import { randomUUID } from 'node:crypto';
import { expect, type Page } from '@playwright/test';
import { calendarIds } from '../sandbox/booking/calendars';
import { press, startSignedIn } from './world';

/** Opens the app as a signed-in patient who looks for care in Tempe. */
export const startInTempe = async (page: Page, patient: { email: string }) => {
  await startSignedIn(page, patient, 'dev/app?screen=SetAddress');
  await page.getByRole('textbox', { name: /address/i }).fill('Tempe');
  await press(page, /^Tempe/);
};

/** Runs in the page: finds the search's provider among the ancestors of the heading in front. */
const setSearch = (heading: Element, variables: object) => {
  let fiber = Object.entries(heading).find(([key]) => key.startsWith('__reactFiber'))?.[1];
  while (!fiber.memoizedProps?.value?.setVariables) fiber = fiber.return;
  fiber.memoizedProps.value.setVariables(variables);
};

/** From home to the open times, with the search that a finished questionnaire hands over. */
export const openTimes = async (page: Page, selectedCalendarIds: string[] = []) => {
  const flowSessionId = randomUUID();
  const home = page.getByRole('heading', { name: 'Book a visit' });
  await expect(home).toBeVisible();
  await home.evaluate(setSearch, {
    flowSessionId,
    querySelectedCalendarIds: selectedCalendarIds.length > 0,
    selectedCalendarIds,
    calendarIds: calendarIds.otherProviders,
  });
  await page.evaluate(`app.jump('ProviderAvailabilitySearch', { flowSessionId: '${flowSessionId}' })`);
};
