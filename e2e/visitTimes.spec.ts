import { expect } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openFeature } from './packageHost';
import { goAwayFor, press, setVisibility, startSignedIn, test } from './world';

const { email } = samplePatients.newcomer;
const patient = 'newcomer';

const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();

/** A time zone where it is midday, so that half an hour from now is still the same day. */
const timezoneIana = (() => {
  const ahead = 12 - new Date().getUTCHours();
  return `Etc/GMT${ahead > 0 ? '-' : '+'}${Math.abs(ahead)}`;
})();

for (const timezoneId of ['America/Phoenix', 'Asia/Tokyo']) {
  test.describe(`on a phone in ${timezoneId}`, () => {
    test.use({ timezoneId });

    test('a visit shows its time in its own time zone, also across a daylight saving change', async ({
      page,
      world,
    }) => {
      // The clocks of New York go forward in the night to 11 March 2040.
      const before = { startDateTime: '2040-03-11T06:45:00Z', departmentId: 103 };
      const { appointmentId } = await world.visits.add(email, before);
      await world.visits.add(email, { startDateTime: '2040-03-11T07:15:00Z', departmentId: 103 });

      await openFeature(page, 'visits', { patient });
      await expect(page.getByText('Sun, Mar 11, 1:45 AM EST')).toBeVisible();
      await expect(page.getByText('Sun, Mar 11, 3:15 AM EDT')).toBeVisible();

      await openFeature(page, 'upcomingVisits', { patient });
      await expect(page.getByText('Sun, March 11, 1:45 am EST')).toBeVisible();
      await expect(page.getByText('Sun, March 11, 3:15 am EDT')).toBeVisible();

      await openFeature(page, 'visitDetails', { patient, data: { appointmentId } });
      await expect(page.getByRole('heading', { name: 'Sunday, Mar 11, 2040' })).toBeVisible();
      await expect(page.getByText('1:45 AM EST')).toBeVisible();
    });
  });
}

test('an office names its closing time only while it is open', async ({ page, world }) => {
  const { appointmentId } = await world.visits.add(email, {
    startDateTime: '2040-03-08T16:00:00Z',
    departmentId: 101,
  });
  // On Saturdays it closes at 12:30 PM.
  await page.clock.install({ time: '2024-01-06T12:15:00-07:00' });
  await openFeature(page, 'visitDetails', { patient, data: { appointmentId } });
  await expect(page.getByText('Open | Closes 12:30 PM', { exact: true })).toBeVisible();
  await page.clock.fastForward('20:00');
  await expect(page.getByText('Closed', { exact: true })).toBeVisible();
  await expect(page.getByText(/Closes/)).toHaveCount(0);
});

test('a video visit offers its forms, then the join button, on a screen that is left open', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/NotFoundError|Requested device not found/);
  const { appointmentId } = await world.visits.add(email, {
    startDateTime: inMinutes(30),
    timezoneIana,
    visitType: 'VIRTUAL',
    onlineCheckInEligibility: { isEligible: true, checkInStatus: 'NOT_STARTED' },
  });
  await page.clock.install({ time: new Date() });
  await openFeature(page, 'visitDetails', { patient, data: { appointmentId, virtualJoinEnabled: true } });

  const forms = page.getByRole('button', { name: 'Start visit forms' });
  const join = page.getByRole('button', { name: 'Join video visit' });
  await expect(forms).toBeEnabled();
  await expect(join).toHaveCount(0);
  await page.clock.fastForward('13:00');
  await expect(join).toHaveCount(0);

  await page.clock.fastForward('03:00');
  await expect(join).toBeEnabled();
  await expect(forms).toBeVisible();
  await join.click();
  await expect(
    page.frameLocator('iframe').getByText('Amara Lindqvist will be with you shortly.'),
  ).toBeVisible();
});

test('without a link the join button is disabled and says why', async ({ page, world }) => {
  const { appointmentId } = await world.visits.add(email, {
    startDateTime: inMinutes(5),
    timezoneIana,
    visitType: 'VIRTUAL',
    lacksVideoLink: true,
  });
  const open = (virtualJoinEnabled: boolean) =>
    openFeature(page, 'visitDetails', { patient, data: { appointmentId, virtualJoinEnabled } });

  await open(true);
  await expect(page.getByRole('button', { name: 'Join video visit' })).toBeDisabled();
  await expect(page.getByText('There was an issue loading the link for your virtual visit.')).toBeVisible();

  await open(false);
  await expect(page.getByText('This is a video visit.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Join video visit' })).toHaveCount(0);
});

test('a video link that the service had not made yet is there when the patient returns', async ({
  page,
  world,
}) => {
  const { appointmentId } = await world.visits.add(email, {
    startDateTime: inMinutes(10),
    timezoneIana,
    visitType: 'VIRTUAL',
    lacksVideoLink: true,
  });
  const join = page.getByRole('button', { name: 'Join video visit' });
  await openFeature(page, 'upcomingVisits', { patient, data: { virtualJoinEnabled: true } });
  await expect(join).toBeDisabled();

  await page.getByRole('link', { name: 'View all' }).click();
  await expect(page.getByRole('heading', { name: 'My visits' })).toBeVisible();
  await world.visits.change(email, appointmentId, { lacksVideoLink: false });
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(join).toBeEnabled();
});

test('opening a video visit requests a new link each time, and a cancelled one offers neither link nor forms', async ({
  page,
  world,
}) => {
  const { appointmentId } = await world.visits.add(email, {
    startDateTime: inMinutes(10),
    timezoneIana,
    visitType: 'VIRTUAL',
    onlineCheckInEligibility: { isEligible: true, checkInStatus: 'NOT_STARTED' },
  });
  const data = { appointmentId, virtualJoinEnabled: true };
  const join = page.getByRole('button', { name: 'Join video visit' });
  await openFeature(page, 'visits', { patient, data: { virtualJoinEnabled: true } });
  for (const looks of [1, 2]) {
    await page.getByRole('button', { name: /Video visit/ }).click();
    await expect(join).toBeEnabled();
    expect(await world.traffic.requests('GET_TELEHEALTH_DEEP_LINK')).toHaveLength(looks);
    await page.getByRole('button', { name: 'Back' }).last().click();
    await expect(page.getByText('Manage appointment')).toHaveCount(0);
  }

  await world.visits.change(email, appointmentId, { appointmentStatus: 'CANCELLED' });
  await page.evaluate(() => localStorage.clear());
  await openFeature(page, 'visitDetails', { patient, data });
  await expect(page.getByText('Canceled')).toBeVisible();
  await expect(page.getByRole('button', { name: /Join video visit|Start visit forms/ })).toHaveCount(0);
});

test('home retries a forms link that failed', async ({ page, context, world }) => {
  await context.grantPermissions(['notifications']);
  const forms = page.getByRole('button', { name: 'Start visit forms' });
  const problem = page.getByText(/There was an issue loading the link for your forms/);
  await world.traffic.fail('CREATE_ONLINE_CHECKIN_LINK', { error: { message: 'down' } });
  await startSignedIn(page, samplePatients.ben);
  await expect(problem).toBeVisible();

  await page.getByRole('link', { name: 'View all' }).click();
  await world.traffic.repair();
  await press(page, 'Back');
  await expect(forms).toBeEnabled();
  await expect(problem).toBeHidden();
});

test('the forms of a visit are filled in inside the app, and then no longer offered', async ({
  page,
  world,
}) => {
  const { appointmentId } = await world.visits.add(email, {
    startDateTime: inMinutes(60),
    onlineCheckInEligibility: { isEligible: true, checkInStatus: 'NOT_STARTED' },
  });
  await openFeature(page, 'upcomingVisits', { patient });
  await page.getByRole('button', { name: 'Start visit forms' }).click();

  const pageOfService = page.frameLocator('iframe');
  await pageOfService.getByLabel('What brings you in?').fill('A cough');
  await pageOfService.getByLabel('Whom may we call in an emergency?').fill('Ada, 602 555 0100');
  await pageOfService.getByRole('button', { name: 'Submit forms' }).click();
  await expect(pageOfService.getByText('Your forms are complete.')).toBeVisible();
  const [visit] = await world.visits.all(email);
  expect([visit.appointmentId, visit.onlineCheckInEligibility.checkInStatus]).toEqual([
    appointmentId,
    'COMPLETED',
  ]);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByText('Kestrel Health Tempe')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Start visit forms' })).toHaveCount(0);
});

test('a visit booked elsewhere is there when the patient comes back to an app left open', async ({
  page,
  world,
  expectProblem,
}) => {
  await page.clock.install();
  await openFeature(page, 'upcomingVisits', { patient });
  await expect(page.getByText('You have no visits currently scheduled.')).toBeVisible();
  await world.visits.add(email, { startDateTime: '2040-03-08T16:00:00Z' });
  await goAwayFor(page, '20:00');
  const visit = page.getByText('Thu, March 8, 9:00 am');
  await expect(visit).toBeVisible();

  // A failure to reload mustn't push the visit away under a finger.
  expectProblem(/status of 500/);
  await world.traffic.fail('GET_VISIT_LIST', { status: 500 });
  const place = await visit.boundingBox();
  const failure = page.waitForResponse(response => response.status() === 500);
  await goAwayFor(page, '20:00');
  await (await failure).finished();
  await page.waitForTimeout(500);
  expect(await visit.boundingBox()).toEqual(place);

  // Unlocking the app counts as a return too, but a start must tell that the visits are old.
  await world.traffic.fail('GET_VISIT_LIST', { status: 500, delay: 3000 });
  const start = page.waitForRequest(request => /GET_VISIT_LIST/.test(request.postData() ?? ''));
  await page.reload();
  await start;
  await expect(visit).toBeVisible();
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
});
