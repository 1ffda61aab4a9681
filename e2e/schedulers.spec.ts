import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { expectAccessible, expectHome, press, startSignedIn, test } from './world';

const { ben } = samplePatients;
const CENTRE = 'Oriole Urgent Care – Brooklyn Heights at Borough Hall and Court Street Station';

const times = (page: Page) => page.getByRole('button', { name: /^\d+:\d+ [AP]M$/ });

test('a slot at the urgent-care centre is booked on its scheduler’s page, and home shows the visit', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['notifications']);
  await startSignedIn(page, ben);
  // With the list of visits in the cache, home requests it again only because of the booking.
  await expect(page.getByText('Kestrel Health Tempe').first()).toBeVisible();
  await page.goto('dev/app?screen=UrgentCareFacility&id=403');
  const time = await times(page).last().innerText();
  await expectAccessible(page);
  await press(page, time);

  const scheduler = page.frameLocator('[title="Urgent care scheduler"]');
  await expect(scheduler.getByText(CENTRE)).toBeVisible();
  await expect(scheduler.getByText('Visit for Ben Ortega')).toBeVisible();
  await expect(scheduler.getByRole('radio', { name: time, exact: true })).toBeChecked();
  await expectAccessible(page);
  await scheduler.getByLabel('Reason for your visit').fill('Sore throat');
  await scheduler.getByRole('button', { name: 'Book visit' }).click();
  await expect(
    scheduler.getByText(new RegExp(`^Your visit is booked for .*day, .*, ${time}\\.$`)),
  ).toBeVisible();
  await scheduler.getByRole('button', { name: 'Done' }).click();

  await expect(page.getByText(CENTRE)).toBeVisible();
  await expect(page.getByText(new RegExp(`, ${time}( E[SD]T)?$`, 'i'))).toBeVisible();
});

test('an urgent-care scheduler that fails to load leaves a way back', async ({ page, expectProblem }) => {
  expectProblem(/ERR_FAILED/);
  await page.route('**/pages/oriole-scheduler', route => route.abort());
  await startSignedIn(page, ben, 'dev/app?screen=UrgentCareFacility&id=403');
  await times(page).first().click();
  await expect(page.getByRole('heading', { name: 'Oriole Scheduler' })).toBeVisible();
  await press(page, 'Back');
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(times(page).first()).toBeVisible();
});

test('the next open slots load, fail, come back on "Retry", or are empty', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 500/);
  await world.traffic.fail('/markets', { status: 500, times: 1 });
  await page.goto('dev/host?feature=OrioleAppointments');
  await expect(page.getByText('There was an issue loading appointments. Please retry.')).toBeVisible();

  await world.traffic.fail('/appointments/open', { delay: 1000, times: 1 });
  await press(page, 'Retry');
  await expect(page.getByText('Loading...')).toBeVisible();
  await expect(times(page).first()).toBeVisible();
  expect(await world.traffic.requests('/markets')).toHaveLength(2);

  const location = { id: 'a centre without open times' };
  await page.goto(`dev/host?feature=OrioleAppointments&data=${JSON.stringify({ location })}`);
  await expect(page.getByText('No appointments')).toBeVisible();
});

test('the primary-care scheduler signs the patient in, sets the header, and closes once a visit is booked', async ({
  page,
  world,
}) => {
  await page.goto('dev/host?feature=wrnAuthSchedulerWebview&brand=wren&patient=ben');
  const scheduler = page.frameLocator('[title="Scheduler"]');
  await expect(scheduler.getByText('Signed in as Ben Ortega')).toBeVisible();
  await expectHome(page);
  await expect(page.getByRole('button', { name: 'Back' })).toBeHidden();

  await scheduler.getByRole('link', { name: 'Annual physical' }).click();
  await expect(page.getByRole('heading', { name: 'Choose a time' })).toBeVisible();
  await press(page, 'Back');
  await expectHome(page);

  await scheduler.getByRole('link', { name: 'Annual physical' }).click();
  await scheduler.getByRole('button', { name: 'Book visit' }).click();
  await expect(page.getByRole('log').getByText('goBack')).toBeVisible();
  const visit = (await world.visits.all(ben.email)).at(-1);
  expect(visit).toMatchObject({ patientAppointmentTypeName: 'Annual physical', departmentId: 301 });
});

/** A fake scheduler page: records what the app sends it, and posts what a real one would. */
const impostor = `<script>
  var given = [];
  const keep = ({ detail, data }) => given.push(detail ?? data);
  document.addEventListener('AuthOriole.DataInjected', keep);
  addEventListener('message', keep);
  const tell = message => parent.postMessage(JSON.stringify(message), '*');
</script>
<button onclick="tell({ type: 'AuthOriole.AppointmentBooked' }); tell({ event: 'bookingDone' })">Booked</button>`;

const schedulers = [
  {
    feature: 'AuthenticatedOrioleSchedulerWebview',
    path: 'oriole-scheduler',
    reaction: 'Appointment booked',
  },
  { feature: 'wrnAuthSchedulerWebview', path: 'wrn-scheduler', reaction: 'goBack' },
];

for (const { feature, path, reaction } of schedulers) {
  test(`only a page of the right origin is trusted in place of ${path}`, async ({ page, baseURL }) => {
    const own = new URL(`pages/${path}`, baseURL).href;
    const foreign = own.replace('localhost', '127.0.0.1');
    const reactions: string[] = [];
    page.on('console', message => reactions.push(message.text()));

    const visit = async (first: string) => {
      const pages = { [own]: first, [foreign]: impostor };
      await page.route(`**/pages/${path}`, route =>
        route.fulfill({ contentType: 'text/html', body: pages[route.request().url()] }),
      );
      reactions.length = 0;
      await page.goto(`dev/host?feature=${feature}&brand=wren&patient=ben`);
      await page.frameLocator('iframe').getByRole('button', { name: 'Booked' }).click();
    };
    const outcome = async () => {
      const given = await page.frames()[1].evaluate('JSON.stringify(given)');
      const log = await page.getByRole('log').innerText();
      return { given, isObeyed: [...reactions, log].some(text => text.includes(reaction)) };
    };

    await visit(impostor);
    await expect.poll(outcome).toEqual({
      given: expect.stringMatching(/accessToken|autoSignIn/),
      isObeyed: true,
    });
    await visit(`<script>location.replace('${foreign}')</script>`);
    // Long enough for the app to have trusted the page.
    await page.waitForTimeout(500);
    expect(await outcome()).toEqual({ given: '[]', isObeyed: false });
  });
}
