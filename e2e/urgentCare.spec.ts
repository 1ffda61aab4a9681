import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { expectAccessible, openNewApp, press, setVisibility, startSignedIn, test } from './world';

const { ben } = samplePatients;

const card = (page: Page, name: string) => page.getByRole('button', { name });
const bookButton = (page: Page) => page.getByRole('button', { name: 'Book a visit' });

const findFromTimesSquare = async (page: Page) => {
  await page
    .getByRole('textbox', { name: /address/i })
    .last()
    .fill('1535 Broadway');
  await press(page, /^1535 Broadway/);
  await press(page, /^Urgent care/);
};

const findAsPatient = async (page: Page) => {
  await startSignedIn(page, ben, 'dev/app?screen=SetAddress');
  await findFromTimesSquare(page);
};

test('a guest compares the centres, and opens the scheduler on the page of one', async ({
  page,
  context,
  world,
}) => {
  // A Wednesday at noon, and later a Saturday, by the browser's clock.
  await page.clock.install({ time: new Date('2025-03-05T12:00:00-05:00') });
  await openNewApp(page);
  await press(page, 'Skip for now');
  await findFromTimesSquare(page);
  await expect(card(page, 'Times Square')).toHaveText(
    /0 mi1535 Broadway, New YorkEstimated wait: 25 minOpen\| Closes 8 PM/,
  );
  await expect(card(page, 'Brooklyn Heights')).toHaveText(/4\.5 mi.*> 45 min/);
  await expect(card(page, 'Morningside')).toHaveText(/< 5 min.*Closes 2 AM/);
  await expect(card(page, 'Upper East Side')).not.toContainText('Estimated wait');
  await expect(page.getByText('Phoenix Midtown')).toHaveCount(0);
  await expect(page.getByText('No more urgent care nearby')).toHaveCount(0);
  await expectAccessible(page);

  await card(page, 'Brooklyn Heights').click();
  await expect(page.getByRole('img', { name: /^Map of .*Brooklyn Heights/ })).toBeVisible();
  await expect(page.getByText('209 Joralemon Street, Brooklyn, NY, 11201 (4.5 mi)')).toBeVisible();
  await expect(page.getByRole('link', { name: '(212) 555-0403' })).toBeVisible();
  await press(page, /^Open/);
  await expect(page.getByText('8:00 AM - 10:00 PM')).toHaveCount(7);
  await expect(page.getByText('X-rays')).toBeVisible();
  await expectAccessible(page);

  const [site] = await Promise.all([context.waitForEvent('page'), bookButton(page).click()]);
  await expect(site).toHaveURL(/\/locations\/brooklyn-heights[\w-]+#open-scheduler$/);
  await site.getByLabel('Time').selectOption({ index: 5 });
  await site.getByLabel('Your name').fill('Gwen Guest');
  await press(site, 'Book visit');
  await expect(site.getByText(/^Gwen Guest, see you on .* Brooklyn Heights/)).toBeVisible();
  await site.close();

  // A centre without location ids has no page to open.
  await press(page, 'Back');
  await card(page, 'Lower East Side').click();
  await expect(bookButton(page)).toBeDisabled();
  await expect(bookButton(page)).not.toHaveAttribute('aria-busy', 'true');
  expect(await world.traffic.requests('/node/location/')).toHaveLength(1);

  // Whoever returns to the app days later sees how things are by then.
  await press(page, 'Back');
  await setVisibility(page, 'hidden');
  await page.clock.setFixedTime(new Date('2025-03-08T12:00:00-05:00'));
  await setVisibility(page, 'visible');
  await expect(card(page, 'Flushing')).toContainText('Closed');
  await card(page, 'Flushing').click();
  await press(page, /^Closed \| Opens Mon 8 AM/);
  await expect(page.getByText('8:00 AM - 8:00 PM')).toHaveCount(5);
});

test('a patient sees a centre’s open slots, and the way to virtual care', async ({ page, world }) => {
  await findAsPatient(page);
  await world.traffic.fail('/athena/appointments/open', { silent: true });
  await card(page, 'Brooklyn Heights').click();
  const hours = page.getByRole('heading', { name: 'Hours' });
  const place = await hours.boundingBox();
  await world.traffic.repair();
  await expect(page.getByRole('button', { name: /^\d+:\d\d [AP]M$/i }).first()).toBeVisible();
  expect(await hours.boundingBox()).toEqual(place);
  await expect(bookButton(page)).toHaveCount(0);
  expect(await world.traffic.requests('/node/location/')).toEqual([]);

  // By then, the slots shown may have passed.
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
  await expect.poll(() => world.traffic.requests('/athena/appointments/open')).toHaveLength(2);

  // The wait is shown as live, so it never comes from the cache.
  await press(page, 'Back');
  await card(page, 'Brooklyn Heights').click();
  await expect.poll(() => world.traffic.requests('GetFacility')).toHaveLength(3);

  await press(page, 'Back');
  await press(page, 'See virtual care availabilities');
  await expect(page.getByRole('heading', { name: 'Terms of Use' }).first()).toBeVisible();
  await expect(page.getByText('Urgent care near', { exact: true })).toHaveCount(0);
});

test('a failed list shows its notice, and an unknown centre goes back with "Sorry!"', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 500/);
  await world.traffic.fail('GetFacilities', { status: 500, times: 1 });
  await findAsPatient(page);
  await expect(
    page.getByText('We were unable to find any nearby facilities offering urgent care services.'),
  ).toBeVisible();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(page.getByText('please dial 911')).toHaveCount(0);

  await press(page, /back/i);
  await press(page, /^Urgent care/);
  await expect(card(page, 'Times Square')).toBeVisible();
  await page.evaluate(`app.jump('UrgentCareFacility', { id: '999' })`);
  await expect(page.getByRole('alertdialog')).toContainText('Sorry!');
  await press(page, 'OK');
  await expect(card(page, 'Times Square')).toBeVisible();

  // A centre stays open if it can't be loaded again when the patient returns to the app.
  await card(page, 'Times Square').click();
  await expect(page.getByRole('button', { name: 'Get directions' })).toBeVisible();
  await world.traffic.fail('GetFacility', { status: 500 });
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
  await expect.poll(() => world.traffic.requests('GetFacilities')).toHaveLength(3);
  await expect.poll(() => world.traffic.requests('GetFacility')).toHaveLength(3);
  await expect(page.getByRole('button', { name: 'Get directions' })).toBeVisible();
  await press(page, /back/i);

  await press(page, /back/i);
  await press(page, /^Urgent care/);
  await expect.poll(() => world.traffic.requests('GetFacilities')).toHaveLength(4);
});
