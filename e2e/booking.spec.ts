import { readFile } from 'node:fs/promises';
import { expect, type Locator, type Page } from '@playwright/test';
import { addDays, addMonths, format } from 'date-fns';
import { formatInTimeZone } from 'date-fns-tz';
import { calendarIds } from '../sandbox/booking/calendars';
import { slotWithId } from '../sandbox/booking/slots';
import { samplePatients } from '../sandbox/patients/data';
import { describeSymptoms, laterSlot, openFlow, openTimes, slots, startInTempe } from './booking';
import {
  button,
  expectAccessible,
  heading,
  openNewApp,
  openTab,
  press,
  signIn,
  signOut,
  skipSignIn,
  test,
} from './world';

const { ben, maximiliana } = samplePatients;
const COULD_NOT_BOOK = 'Could not book this time slot. Try again.';

// Each of these passes through many screens.
test.slow();

const today = () => new Date(formatInTimeZone(new Date(), 'America/New_York', "yyyy-MM-dd'T'12:00"));

const days = (page: Page) => heading(page, /day, \w+ \d+$/);
const choose = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name }).click();

const lastSent = async <Body>(requests: Promise<{ body: unknown }[]>) =>
  (await requests).at(-1)?.body as Body;
const slotOf = async (reservations: Promise<{ body: unknown }[]>) =>
  slotWithId((await lastSent<{ availabilityId: string }>(reservations)).availabilityId)!;

const giveReason = async (page: Page, reason: string) => {
  await page.getByRole('textbox', { name: 'Reason' }).fill(reason);
  await press(page, 'Continue');
};

const openMyVisits = async (page: Page) => {
  await openTab(page, 'My health');
  await press(page, 'My visits');
  await expect(page.getByRole('progressbar')).toHaveCount(0);
};

const scroll = async (page: Page, by: number) => {
  await page.mouse.move(370, 500);
  await page.mouse.wheel(0, by);
};

test('a patient books a slot, adds it to the calendar and finds it among the visits', async ({
  page,
  world,
}) => {
  await world.visits.clear(ben.email);
  await startInTempe(page, ben);
  await expect(page.getByText(/no (\w+ )?visits/i)).toBeVisible();
  await openMyVisits(page);
  await expect(
    page
      .getByText(/no (\w+ )?visits/i)
      .filter({ visible: true })
      .last(),
  ).toBeVisible();
  await press(page, 'Back');
  await openTab(page, 'Home');
  await openTimes(page);
  await expect(page.getByText(/^[\d.]+ mi\. away$/).first()).toBeVisible();
  await expectAccessible(page);

  await laterSlot(page).click();
  await giveReason(page, 'A cough that lingers');
  const slot = await slotOf(world.traffic.requests('createReservation'));
  const { provider, department } = slot.calendar;
  const at = (moment: string, pattern: string) => formatInTimeZone(moment, department.timezoneIana, pattern);
  await expect(
    page.getByText(`${at(slot.startAtUtc, 'h:mm a')} - ${at(slot.endAtUtc, 'h:mm a')}`),
  ).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Schedule this appointment');
  await expect(
    page.getByText(`See you on ${at(slot.startAtUtc, 'EEEE, MMM do')} with ${provider.displayName}`),
  ).toBeVisible();
  await expectAccessible(page);

  const [download] = await Promise.all([page.waitForEvent('download'), press(page, 'Add to calendar')]);
  const event = await readFile(await download.path(), 'utf8');
  expect(event).toContain(`DTSTART:${slot.startAtUtc.replace(/[-:]|\.000/g, '')}`);
  expect(event).toContain('DESCRIPTION:A cough that lingers');
  await expect(page.getByText('Added to calendar!')).toBeVisible();

  await press(page, 'Done');
  await expect(page.getByRole('button', { name: new RegExp(at(slot.startAtUtc, 'h:mm aaa')) })).toBeVisible();
  await openMyVisits(page);
  await expect(page.getByRole('button', { name: `${at(slot.startAtUtc, 'h:mm a')} MST` })).toBeVisible();
  const [reservation] = await world.traffic.requests('createReservation');
  expect(reservation.query).toMatchObject({
    providerId: `${provider.providerId}`,
    providerAthenaId: provider.npi,
  });
  expect(await world.visits.all(ben.email)).toMatchObject([{ providerId: provider.providerId }]);

  await press(page, 'Back');
  await openTab(page, 'Home');
  const nextSearch = page.waitForResponse(/operationName=GetAvailabilities/);
  await openTimes(page);
  const times = await (await nextSearch).text();
  expect(times).toContain(slot.date);
  expect(times).not.toContain(slot.availabilityId);
});

test('a guest’s slot is reserved before the sign-in, and booked with a reason of 230 characters', async ({
  page,
  world,
}) => {
  await openNewApp(page);
  await skipSignIn(page);
  await openTimes(page);

  const [signInWindow] = await Promise.all([page.waitForEvent('popup'), laterSlot(page).click()]);
  expect(await world.traffic.requests('createReservation')).toHaveLength(1);
  await signInWindow.getByLabel('Email address').waitFor();
  await signInWindow.close();
  await expect(page.getByText(COULD_NOT_BOOK)).toBeVisible();

  await signIn(page, ben, () => laterSlot(page).click());
  await expect(heading(page, 'What is the reason for your visit?')).toBeVisible();
  await page.getByRole('textbox', { name: 'Reason' }).fill('a'.repeat(231));
  await expect(page.getByText('231/230 characters')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await giveReason(page, 'a'.repeat(230));
  await press(page, 'Schedule this appointment');
  await expect(heading(page, 'Your appointment is confirmed')).toBeVisible();
  expect(await lastSent(world.traffic.requests('bookAppointment'))).toMatchObject({
    data: { reasonForAppointment: 'a'.repeat(230) },
  });
});

test('a guest who wants virtual care instead of a booked-out provider signs in first', async ({
  page,
  world,
}) => {
  const none = { pages: [], pageInfo: { nextCursor: null } };
  await world.traffic.fail('GetAvailabilities', {
    body: { data: { selectedCalendarAvailabilities: none, availabilities: none } },
  });
  await openNewApp(page);
  await skipSignIn(page);
  await openFlow(page, 'New symptom or illness');
  await page.getByText('No', { exact: true }).click();
  await press(page, 'Continue');
  await describeSymptoms(page, '1');
  await press(page, 'Continue');
  await expect(heading(page, 'Before your visit')).toBeVisible();
  await press(page, 'Continue');
  await page.getByRole('button', { name: 'Get virtual urgent care' }).first().click();
  await expect(button(page, 'Sign in')).toBeVisible();
});

test('a slot that was taken or whose reservation has expired is never confirmed', async ({ page, world }) => {
  await world.visits.clear(ben.email);
  await startInTempe(page, ben);
  const search = page.waitForResponse(/operationName=GetAvailabilities/);
  await openTimes(page);
  const { pages } = (await (await search).json()).data.availabilities;
  const ids = pages.flatMap(({ timeSlots }: { timeSlots: { availabilityId: string }[] }) => timeSlots);
  await world.booking.takeSlot(ids[12].availabilityId);
  const takenTime = await laterSlot(page).innerText();
  await laterSlot(page).click();
  await expect(page.getByText(COULD_NOT_BOOK)).toBeVisible();
  await press(page, 'Refresh');
  await expect(laterSlot(page)).not.toHaveText(takenTime);

  await laterSlot(page).click();
  await giveReason(page, 'Check-up');
  await world.booking.endHolds();
  // First a response without a payload, then the service's refusal.
  await world.traffic.fail('bookAppointment', { body: { data: { bookAppointment: null } }, times: 1 });
  for (const count of [1, 2]) {
    await press(page, 'Schedule this appointment');
    await expect.poll(() => world.traffic.requests('bookAppointment')).toHaveLength(count);
    await expect(page.getByRole('button', { name: 'Schedule this appointment' })).toBeEnabled();
  }
  await expect(page.getByText(COULD_NOT_BOOK)).toBeVisible();
  expect(await world.visits.all(ben.email)).toEqual([]);
});

test('whoever leaves while a time is being reserved is asked first, and can still book it', async ({
  page,
  world,
}) => {
  await startInTempe(page, ben);
  await openTimes(page);
  await world.traffic.fail('createReservation', { silent: true });
  await laterSlot(page).click();
  await press(page, 'Go back');
  await world.traffic.repair();
  const question = page.getByRole('dialog', { name: 'Are you sure you want to exit?' });
  await press(question, "No, I'll stay");
  await laterSlot(page).click();
  await giveReason(page, 'Check-up');
  await expect(button(page, 'Schedule this appointment')).toBeVisible();
});

test('a booking whose answer is lost is looked up among the visits before the patient hears of it', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/Failed to load resource/);
  await world.visits.clear(ben.email);
  await startInTempe(page, ben);
  await openTimes(page);
  await laterSlot(page).click();
  await giveReason(page, 'Check-up');
  await world.traffic.fail('bookAppointment', { status: 503, times: 1 });
  await press(page, 'Schedule this appointment');
  const alert = page.getByRole('alertdialog', { name: "We can't tell yet whether your visit was booked" });
  await expect(alert).toContainText('Please look at your visits before you book another one.');
  await press(alert, 'OK');
  expect(await world.visits.all(ben.email)).toEqual([]);

  const emptyHome = page.getByText('You have no visits currently scheduled.');
  await expect(emptyHome).toHaveCount(1);
  await world.traffic.fail('bookAppointment', { isAnswerLost: true, times: 1 });
  await world.traffic.fail('GET_VISIT_LIST', { status: 503 });
  await press(page, 'Schedule this appointment');
  await press(alert, 'OK');
  await expect(emptyHome).toHaveCount(0);
  await world.traffic.repair();

  // The service refuses to book the slot again.
  await press(page, 'Schedule this appointment');
  await expect(heading(page, 'Your appointment is confirmed')).toBeVisible();
  expect(await world.visits.all(ben.email)).toHaveLength(1);
});

test('who hears too late that their visit is booked finds it on home, and can’t book it twice', async ({
  page,
  world,
}) => {
  await page.clock.install();
  await world.visits.clear(ben.email);
  await startInTempe(page, ben);
  await openTimes(page);
  await laterSlot(page).click();
  await giveReason(page, 'Check-up');
  await world.traffic.fail('bookAppointment', { silent: true });
  await press(page, 'Schedule this appointment');
  await expect.poll(() => world.traffic.requests('bookAppointment')).toHaveLength(1);
  await page.clock.fastForward(30_000);
  await press(page.getByRole('alertdialog', { name: "We can't tell yet" }), 'OK');
  const emptyHome = page.getByText('You have no visits currently scheduled.');
  await expect(emptyHome).toHaveCount(1);
  await world.traffic.repair();
  await expect(emptyHome).toHaveCount(0);

  await press(page, 'Back');
  await press(page, 'Back');
  await laterSlot(page).click();
  await expect(page.getByText('Your appointment is confirmed')).toBeVisible();
  await expect(heading(page, 'Upcoming visits')).toBeVisible();
  expect(await world.visits.all(ben.email)).toHaveLength(1);
});

test('a failed search can be retried, and a failed page is retried on the next scroll', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 500/);
  await world.traffic.fail('GetAvailabilities', { status: 500 });
  await startInTempe(page, ben);
  await openTimes(page);
  await expect(page.getByText('We were unable to load potential availabilities.')).toBeVisible();
  await expect(page.getByText('No availability')).toHaveCount(0);
  // The first page that arrives has no slots, but isn't the last.
  await world.traffic.fail('GetAvailabilities', {
    body: { data: { availabilities: { pages: [], pageInfo: { nextCursor: '2000-01-01' } } } },
    times: 1,
  });
  await press(page, 'Try again');
  await expect(slots(page).first()).toBeVisible();

  const cursors = async () =>
    (await world.traffic.requests('GetAvailabilities')).flatMap(
      ({ body }) => (body as { after?: string }).after ?? [],
    );
  const scrollUntil = (isThere: (cursors: string[]) => boolean) =>
    expect
      .poll(() => scroll(page, 3000).then(cursors).then(isThere), { intervals: [200], timeout: 30_000 })
      .toBe(true);
  await world.traffic.fail('GetAvailabilities', { status: 500 });
  await scrollUntil(sent => sent.length > 0);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(slots(page).last()).toBeVisible();
  await world.traffic.repair();
  await scroll(page, -100);
  await scrollUntil(sent => new Set(sent).size > 2);
});

test('each filter narrows the slots and marks the button, and "Clear" undoes them all', async ({
  page,
  world,
}) => {
  await startInTempe(page, ben);
  await openTimes(page);
  const dot = page.getByTestId('filters-changed');
  const providers = page.getByText(/, (MD|DO|DNP|FNP-C)/).filter({ visible: true });
  const firstDay = addDays(today(), 14);
  const expectOnly = async (found: Locator, pattern: RegExp) => {
    await expect(found.first()).toHaveText(pattern);
    await expect(found.filter({ hasNotText: pattern })).toHaveCount(0);
  };
  const filterBy = async (change: () => Promise<unknown>, check: () => Promise<unknown>) => {
    await press(page, 'Change filters');
    await change();
    await press(page, 'Filter');
    await expect(dot).toBeVisible();
    await check();
    await press(page, 'Change filters');
    await press(page, 'Clear');
    await expect(dot).toHaveCount(0);
  };

  await filterBy(
    async () => {
      await expect(heading(page, 'Day of week')).toBeVisible();
      await expectAccessible(page);
      await page.getByLabel('Change search radius').click();
      await page.getByText('Within a radius of 5 miles').click();
    },
    () => expectOnly(page.getByText(/Avenue, |Road, /), /Tempe$/),
  );
  await filterBy(
    () => choose(page, 'Wednesday'),
    () => expectOnly(days(page), /^Wednesday/),
  );
  await filterBy(
    () => choose(page, /Evening/),
    () => expectOnly(slots(page), /^[5-7]:\d\d PM/),
  );
  await filterBy(
    () => press(page, 'Male'),
    () => expectOnly(providers, /Villanueva|Okonkwo/),
  );
  await filterBy(
    async () => {
      await press(page, 'Show more languages');
      await page.getByLabel('Search language').fill('spa');
      await press(page, 'Clear search');
      await page.keyboard.type('kor');
      await choose(page, 'Korean (한국어)');
      await press(page, 'Apply');
      await expect(page.getByLabel('Search language')).toHaveCount(0);
      await expect(page.getByRole('checkbox', { name: 'Korean (한국어)' })).toBeChecked();
    },
    () => expectOnly(providers, /Baek/),
  );
  await filterBy(
    async () => {
      await page.getByLabel('Earliest available').click();
      await page.getByRole('radio', { name: format(firstDay, 'MMMM d, yyyy') }).click();
      await press(page, 'Done');
      await choose(page, 'Afrikaans');
    },
    async () => {
      await expect(heading(page, 'No availability')).toBeVisible();
      expect(await lastSent(world.traffic.requests('GetAvailabilities'))).toMatchObject({
        minStartDate: `${format(firstDay, 'yyyy-MM-dd')}T00:00:00.000Z`,
      });
    },
  );
  await expect(providers.filter({ hasText: 'Raman' }).first()).toBeVisible();
});

test('the patient’s own provider, when booked out, has slots in the next six months', async ({
  page,
  world,
}) => {
  await startInTempe(page, ben);
  await openTimes(page, 'My specialist or another');
  const between = (start: Date) =>
    `between ${format(start, 'MMMM do, yyyy')} and ${format(addDays(addMonths(start, 6), -1), 'MMMM do, yyyy')}.`;
  await expect(page.getByText(between(today()))).toBeVisible();

  await press(page, 'Show times in the next 6 months');
  await expect(page.getByText('Helen Marchetti, MD').nth(3)).toBeVisible();
  expect((await world.traffic.requests('GetAvailabilities')).map(({ body }) => body)).toContainEqual(
    expect.objectContaining({
      calendarIds: calendarIds.bookedOutOwnProvider,
      minStartDate: `${format(addMonths(today(), 6), 'yyyy-MM-dd')}T00:00:00.000Z`,
      geo: null,
    }),
  );

  // She doesn't work on Sundays. In America, midnight UTC of the first day is still the day before.
  await press(page, 'Change filters');
  await choose(page, 'Sunday');
  await expect(heading(page, 'Gender of provider')).toHaveCount(0);
  await press(page, 'Filter');
  await press(page, 'Back');
  await expect(page.getByText(between(addMonths(today(), 6)))).toBeVisible();
});

test('the next patient on the phone gets neither the reason nor the filters of the previous one', async ({
  page,
}) => {
  await startInTempe(page, ben);
  await openTimes(page);
  await press(page, 'Change filters');
  await page.getByLabel('Change search radius').click();
  await page.getByText('Within a radius of 20 miles').click();
  await press(page, 'Filter');
  await laterSlot(page).click();
  await giveReason(page, 'A private matter');
  await press(page, 'Schedule this appointment');
  await press(page, 'Close');

  await signOut(page);
  await openTab(page, 'Home');
  await signIn(page, maximiliana);
  await openTimes(page);
  await expect(laterSlot(page)).toBeVisible();
  await expect(page.getByTestId('filters-changed')).toHaveCount(0);
  await laterSlot(page).click();
  await expect(page.getByRole('textbox', { name: 'Reason' })).toHaveValue('');
});
