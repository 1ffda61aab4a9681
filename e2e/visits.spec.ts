import { expect, type Page, type Route } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openFeature } from './packageHost';
import { expectAccessible, goAwayFor, press, startSignedIn, test } from './world';

const { ben, maximiliana, newcomer } = samplePatients;

// Otherwise home prompts for it.
test.use({ permissions: ['notifications'] });

const panel = (page: Page) => page.getByRole('heading', { name: 'Something went wrong...' });
const noVisits = (page: Page) => page.getByText(/no (\w+ )?visits/i);

/** Runs in the page. Expires the cached visits, as if 15 minutes had passed. */
const expireVisits = () => {
  for (const key of Object.keys(localStorage)) {
    if (key.includes('cache-GET_VISIT')) localStorage.removeItem(key);
  }
};

const cancelVisit = async (page: Page) => {
  await press(page, 'Cancel visit');
  await expect(page.getByRole('heading', { name: 'Cancel visit?' })).toBeVisible();
  await press(page, 'Yes, cancel visit');
};

test('a visit that is cancelled from home is gone there, from the list and after a restart', async ({
  page,
  world,
}) => {
  // As on Android, whose navigation bar lies over the app and takes the touches there.
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: 48 } });
  await startSignedIn(page, ben, 'dev/app');
  const morning = page.getByRole('button', { name: /9:30 am/ });
  const afternoon = page.getByRole('button', { name: /3:00 pm/ });
  await expect(afternoon).toBeVisible();

  await morning.click();
  const lastButton = page.getByRole('button', { name: 'Cancel visit', exact: true });
  const endWhenScrolled = await lastButton.evaluate(button => {
    button.scrollIntoView({ block: 'start' });
    return button.getBoundingClientRect().bottom;
  });
  expect(endWhenScrolled).toBeLessThanOrEqual(844 - 48);

  // A link may open a different visit, on which the question must not stand.
  await lastButton.click();
  const question = page.getByRole('heading', { name: 'Cancel visit?' });
  await expect(question).toBeVisible();
  await page.evaluate(`app.jump('FaqStack')`);
  await expect(question).toHaveCount(0);
  await page.evaluate('app.goBack()');
  await press(page, 'Yes, cancel visit');
  await expect(page.getByText('Your visit has been canceled.')).toBeInViewport();
  await expect(afternoon).toBeVisible();
  await expect(morning).toHaveCount(0);
  await expect(page.getByText('Your visit has been canceled.')).toBeInViewport();

  await page.getByRole('link', { name: 'View all' }).click();
  await expect(page.getByText(/3:00 PM MST/)).toBeVisible();
  await expect(page.getByText(/9:30 AM MST/)).toHaveCount(0);
  await page.reload();
  await expect(afternoon).toBeVisible();
  await expect(morning).toHaveCount(0);
  const cancelled = (await world.visits.all(ben.email)).filter(visit => visit.cancelledDateTime);
  expect(cancelled).toHaveLength(1);
});

test('a refused cancellation says so, and the visit then says why', async ({ page, world }) => {
  const [visit] = await world.visits.all(ben.email);
  await openFeature(page, 'visits', { patient: 'ben' });
  await page.getByText(/9:30 AM MST/).click();
  await expect(page.getByRole('button', { name: 'Cancel visit', exact: true })).toBeVisible();
  await world.visits.change(ben.email, visit.appointmentId, { appointmentStatus: 'CHECKED_IN' });
  await cancelVisit(page);
  await expect(page.getByText(/We couldn't cancel your appointment/)).toBeVisible();

  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByText(/^The window to cancel this appointment has closed/)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByText(/9:30 AM MST/)).toBeVisible();
});

test('a cancellation whose answer is lost is looked up before the patient hears of it', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/Failed to load resource/);
  await openFeature(page, 'visits', { patient: 'ben' });
  await page.getByText(/9:30 AM MST/).click();
  await world.traffic.fail('CANCEL_APPOINTMENT', { status: 503, times: 1 });
  await cancelVisit(page);
  const alert = page.getByRole('alertdialog', { name: "We can't tell yet whether your visit was canceled" });
  await press(alert, 'OK');

  await world.traffic.fail('CANCEL_APPOINTMENT', { isAnswerLost: true, times: 1 });
  await world.traffic.fail('GET_VISIT_DETAIL', { status: 503 });
  await cancelVisit(page);
  await press(alert, 'OK');
  await world.traffic.repair();

  // The service would refuse to cancel it again, so it is asked first.
  await cancelVisit(page);
  await expect(page.getByText('Your visit has been canceled.')).toBeVisible();
  expect(await world.traffic.requests('CANCEL_APPOINTMENT')).toHaveLength(2);
});

test('the sheet closes while a cancellation is in flight, and the outcome is shown wherever the patient is', async ({
  page,
}) => {
  await startSignedIn(page, ben);
  const cancelAndLeave = async () => {
    const held = new Promise<Route>(hold =>
      page.route('**/service-layer/graphql', route =>
        route.request().postData()?.includes('CANCEL_APPOINTMENT') ? hold(route) : route.continue(),
      ),
    );
    await page.getByRole('button', { name: /9:30 am/ }).click();
    await cancelVisit(page);
    await press(page, 'No, keep visit');
    await press(page, 'Back');
    await expect(page.getByText('Manage appointment')).toHaveCount(0);
    return held;
  };

  await (await cancelAndLeave()).fulfill({ json: { errors: [{ message: 'down' }] } });
  await expect(page.getByText(/We couldn't cancel your appointment/)).toBeVisible();
  await press(page, 'OK');

  const request = await cancelAndLeave();
  await page.getByRole('link', { name: 'View all' }).click();
  await expect(page.getByText(/9:30 AM MST/)).toBeVisible();
  await request.continue();
  await expect(page.getByText('Your visit has been canceled.')).toBeInViewport();
  await expect(page.getByRole('button', { name: /9:30 AM MST Canceled/ })).toBeVisible();
});

test('what can’t be cancelled in the app says why', async ({ page, world }) => {
  const start = new Date(Date.now() + 10 * 60_000).toISOString();
  const soon = await world.visits.add(ben.email, { startDateTime: start });
  const byPhone = await world.visits.add(ben.email, {
    startDateTime: '2040-03-08T16:00:00Z',
    appointmentTypeId: 42,
  });
  for (const [{ appointmentId }, brand, reason] of [
    [soon, 'kestrel', /The window to cancel this appointment has closed/],
    [byPhone, 'kestrel', /please call our office directly/],
    [byPhone, 'wren', /Please cancel at least 15 minutes in advance/],
  ] as const) {
    await openFeature(page, 'visitDetails', { brand, patient: 'ben', data: { appointmentId } });
    await expect(page.getByText(reason)).toBeVisible();
    await expect(page.getByRole('button', { name: 'Cancel visit', exact: true })).toHaveCount(
      brand === 'wren' ? 1 : 0,
    );
  }
});

for (const brand of ['kestrel', 'wren']) {
  test(`lists and visits load, fail, are empty and have content in ${brand}`, async ({
    page,
    world,
    expectProblem,
  }) => {
    expectProblem(/status of 500/);
    const [visit] = await world.visits.all(maximiliana.email);
    const data = { appointmentId: visit.appointmentId };
    const screens = [
      { feature: 'visits', operation: 'GET_VISIT_LIST', failure: panel(page), content: 'Video visit' },
      {
        feature: 'upcomingVisits',
        operation: 'GET_VISIT_LIST',
        failure: page.getByText(/There was an issue loading your upcoming visit/),
        content: 'Video visit',
      },
      {
        feature: 'visitDetails',
        operation: 'GET_VISIT_DETAIL',
        failure: panel(page),
        content: 'This is a video visit.',
        data,
      },
    ];

    for (const { feature, operation, failure, content, ...more } of screens) {
      await world.traffic.fail(operation, { silent: true });
      await openFeature(page, feature, { brand, ...more });
      await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
      await expect(noVisits(page)).toHaveCount(0);

      await world.traffic.fail(operation, { status: 500 });
      await page.reload();
      await expect(failure).toBeVisible();
      await expect(noVisits(page)).toHaveCount(0);

      await world.traffic.repair();
      await page.reload();
      await expect(page.getByText(content).first()).toBeVisible();
      await expect(page.getByRole('progressbar')).toHaveCount(0);
      await expectAccessible(page);
      await page.evaluate(() => localStorage.clear());
    }

    await openFeature(page, 'visits', { brand, patient: 'newcomer' });
    await expect(page.getByRole('heading', { name: 'No upcoming visits' })).toBeVisible();
    await page.getByRole('tab', { name: 'Past' }).click();
    await expect(page.getByRole('heading', { name: 'No past visits' })).toBeVisible();
    await openFeature(page, 'upcomingVisits', { brand, patient: 'newcomer' });
    await expect(page.getByText('You have no visits currently scheduled.')).toBeVisible();

    // Stale cached data isn't shown again until the service has confirmed it.
    await page.evaluate(expireVisits);
    await world.traffic.fail('GET_VISIT_LIST', { silent: true });
    await page.reload();
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
    await expect(noVisits(page)).toHaveCount(0);
  });
}

test('without a network the stored visits stay in their place, above what says that they failed to load', async ({
  page,
  expectProblem,
}) => {
  expectProblem(/ERR_FAILED|ERR_INTERNET_DISCONNECTED/);
  await page.clock.install();
  await startSignedIn(page, ben);
  const morning = page.getByRole('button', { name: /9:30 am/ });
  const failure = page.getByText(/There was an issue loading your upcoming visit/);
  await expect(morning).toBeVisible();
  const isStored = () => Object.values(localStorage).some(value => value.includes('Kestrel Health Tempe'));
  await expect.poll(() => page.evaluate(isStored)).toBe(true);

  const place = await morning.boundingBox();
  await page.route('**/service-layer/graphql', route => route.abort());
  await goAwayFor(page, '00:20:00');
  await expect(failure).toBeVisible();
  expect(await morning.boundingBox()).toEqual(place);

  await page.evaluate(expireVisits);
  await page.reload();
  await expect(failure).toBeVisible();
  await expect(morning).toBeVisible();
  await expect(noVisits(page)).toHaveCount(0);

  await morning.click();
  await expect(page.getByText('A part of this visit could not be loaded.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Cancel visit' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('link', { name: 'View all' }).click();
  await expect(page.getByText('Some visits could not be loaded.')).toBeVisible();
  await expect(page.getByText(/9:30 AM/)).toBeVisible();
  await page.getByRole('tab', { name: 'Past' }).click();
  await expect(panel(page)).toBeVisible();
  await expect(noVisits(page)).toHaveCount(0);
});

test('a full list says that there is more', async ({ page, world }) => {
  await openFeature(page, 'visits', { data: { appointmentsTimeFrame: 'past' } });
  await expect(page.getByText(/We display only your most recent appointments here/)).toBeVisible();
  const years = await page.getByRole('heading', { name: /^20\d\d$/ }).allTextContents();
  expect(years.length).toBeGreaterThan(1);
  expect(years).toEqual([...new Set(years)].sort());

  for (let visit = 0; visit < 25; visit++) {
    await world.visits.add(newcomer.email, {
      startDateTime: new Date(Date.UTC(2040, 0, 1 + visit, 17)).toISOString(),
    });
  }
  await openFeature(page, 'visits', { patient: 'newcomer' });
  await expect(page.getByText('Sun, Jan 1, 10:00 AM MST')).toBeVisible();
});

test('an office visit shows directions, hours and a phone number', async ({ page, context, world }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const { appointmentId } = await world.visits.add(ben.email, {
    startDateTime: '2040-03-08T16:00:00Z',
    departmentId: 102,
  });
  await openFeature(page, 'visitDetails', { patient: 'ben', data: { appointmentId } });
  await page.getByRole('link', { name: 'Show more' }).click();
  await expect(page.getByText('7:00AM-6:00PM')).toHaveCount(5);
  await expectAccessible(page);

  await press(page, 'Get directions');
  // At once, while the sheet still slides in.
  await page.getByRole('button', { name: 'Cancel', exact: true }).dispatchEvent('click');
  await expect(page.getByText('Open in Maps')).toBeHidden();

  await press(page, 'Get directions');
  await page.getByText('Copy address').click();
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toBe('2400 East Camelback Road, Building C, Suite 1180, Phoenix, AZ, 85016');

  await press(page, 'Get directions');
  const [map] = await Promise.all([
    context.waitForEvent('request', request => request.url().startsWith('https://www.google.com/maps/')),
    page.getByText('Maps', { exact: true }).click(),
  ]);
  expect(new URL(map.url()).searchParams.get('query')).toContain('Internal Medicine & Cardiology');
});

test('a home visit shows neither the office’s address nor directions to it', async ({ page, world }) => {
  const { appointmentId } = await world.visits.add(ben.email, {
    startDateTime: '2040-03-08T16:00:00Z',
    departmentId: 102,
    visitType: 'HOME',
  });
  await openFeature(page, 'visitDetails', { patient: 'ben', data: { appointmentId } });
  await expect(page.getByRole('button', { name: '(602) 555-0184' })).toBeVisible();
  await expect(page.getByText('2400 East Camelback Road')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Get directions' })).toHaveCount(0);
});

test('a visit’s web page opens only from a safe URL', async ({ page }) => {
  for (const uri of ['', 'a word', 'http://elsewhere.example/', 'javascript:alert(1)']) {
    await openFeature(page, 'visitsWebView', { data: { uri } });
    await expect(panel(page)).toBeVisible();
    await expect(page.getByRole('log')).toContainText('"errorDescription":"Invalid URL"');
    await expect(page.locator('iframe')).toHaveCount(0);
  }
});

test('a patient of Wren books from the list, and its host opens the scheduler', async ({ page }) => {
  await openFeature(page, 'visits', { brand: 'wren' });
  await press(page, 'Book a visit');
  const params = { showBackButton: 'true', showCloseButton: 'true', hasDefaultHeader: 'true' };
  const request = { destination: 'wrnAuthSchedulerWebview', params };
  await expect(page.getByRole('log')).toContainText(`navigate ${JSON.stringify(request)}`);
});

test('a patient of Wren can join the video soon after the forms were filled in elsewhere', async ({
  page,
  world,
}) => {
  await page.clock.install();
  const startDateTime = new Date(Date.now() + 14 * 60_000).toISOString();
  const [{ appointmentId }] = await world.visits.all(maximiliana.email);
  await world.visits.change(maximiliana.email, appointmentId, { startDateTime });
  const data = { appointmentId, virtualJoinEnabled: true };
  await openFeature(page, 'visitDetails', { brand: 'wren', data });
  await expect(page.getByText(/Once checked in/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Join video visit' })).toHaveCount(0);

  const onlineCheckInEligibility = { isEligible: false, checkInStatus: 'COMPLETED' } as const;
  await world.visits.change(maximiliana.email, appointmentId, { onlineCheckInEligibility });
  await goAwayFor(page, '02:00');
  await expect(page.getByRole('button', { name: 'Join video visit' })).toBeEnabled();
});

test('a cancelled visit is gone from the care summary that listed it before', async ({ page }) => {
  const visit = page.getByText('Priya Raman, DNP').filter({ visible: true });
  const openSummary = async () => {
    await press(page, 'Care Summaries');
    await page
      .getByRole('button', { name: /Amara Lindqvist/ })
      .first()
      .click();
    await expect(page.getByRole('heading', { name: 'Upcoming visits' })).toBeVisible();
  };
  await openFeature(page, 'featureList', { brand: 'wren' });
  await openSummary();
  await expect(visit).toHaveCount(1);
  await press(page, 'Back');
  await press(page, 'Back');

  await press(page, 'Visits');
  await visit.click();
  await cancelVisit(page);
  await press(page, 'Back');
  await openSummary();
  await expect(visit).toHaveCount(0);
});
