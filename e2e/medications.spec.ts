import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { openFeature } from './packageHost';
import { button, expectAccessible, openTab, press, signIn, signOut, startSignedIn, test } from './world';

const { maximiliana, ben, newcomer } = samplePatients;
const PLACES = '/findplacefromtext/json';
const SET_PREFERRED = 'Set as preferred pharmacy';

const received = (page: Page) => page.getByRole('log');
const sheet = (page: Page) => page.getByRole('dialog', { name: 'Pharmacy details' });
const card = (page: Page) => page.getByRole('button', { name: /^My pharmacy/ });
const searchField = (page: Page) => page.getByPlaceholder('Search pharmacies');

const openFromMyHealth = async (page: Page, feature: string) => {
  await openTab(page, 'My health');
  await press(page, feature);
};

/** The destination of the map page that `choose` opens. */
const destinationAfter = async (page: Page, choose: () => Promise<void>) => {
  await page.context().route('https://www.google.com/**', route => route.fulfill({ body: '' }));
  const [map] = await Promise.all([
    page
      .context()
      .waitForEvent('request', request => request.url().startsWith('https://www.google.com/maps/')),
    choose(),
  ]);
  return Object.fromEntries(new URL(map.url()).searchParams);
};

test('a patient reads both tabs, a medication, and where it was dispensed', async ({ page, world }) => {
  await openFeature(page, 'medications');
  const rows = page.getByRole('button', { name: /mg|mcg|Vitamin|melatonin|cream/ });
  await expect(rows).toHaveText([
    /^atorvastatin 20 mg tabletAdded on /,
    /^albuterol/,
    /^lisinopril/,
    /^metformin/,
    /^levothyroxine/,
    /^aspirin/,
    'Vitamin D3',
    'melatonin',
  ]);
  await expectAccessible(page);

  await page.getByRole('tab', { name: 'Inactive' }).click();
  await press(page, /^amoxicillin/);
  await expect(page.getByText('21 capsule(s)')).toBeVisible();
  await expect(page.getByText('Need to transfer a prescription?')).toHaveCount(0);
  await press(page, 'Back');
  await expect(rows).toHaveText([/^benzonatate/, /^amoxicillin/, /^simvastatin/, /^hydrocortisone/]);
  await expect(received(page).getByText(/recordEvent (viewMedications|medicationsInactive) /)).toHaveText([
    /medicationsInactive {"source":"myHealth","noData":"false"/,
    /viewMedications/,
  ]);

  await page.getByRole('tab', { name: 'Active', exact: true }).click();
  await press(page, /^atorvastatin/);
  await expect(page.getByText('Take it in the evening & avoid grapefruit juice.')).toBeVisible();
  await expect(page.getByText('Request prescription renewal')).toHaveCount(0);
  await expectAccessible(page);

  await press(page, /^CVS/);
  await expect(sheet(page).getByText('Phoenix, AZ 85008-4113')).toBeVisible();
  await expect(sheet(page).getByText(SET_PREFERRED)).toHaveCount(0);
  await expect.poll(() => world.traffic.requests('/staticmap')).not.toEqual([]);
  await expectAccessible(page);
  // The name finds nothing; the phone number finds a neighbour too.
  expect((await world.traffic.requests(PLACES)).map(({ query }) => query.input)).toEqual([
    'CVS/pharmacy #452 1625 North 44th Street, Phoenix, AZ 85008-4113',
    '+16025550121',
  ]);
  expect(await destinationAfter(page, () => press(sheet(page), 'Get directions'))).toMatchObject({
    query_place_id: 'pharmacy-62',
  });

  const dialled = await page.evaluateHandle(() => {
    const addresses: string[] = [];
    HTMLAnchorElement.prototype.click = function () {
      addresses.push(this.href);
    };
    return addresses;
  });
  await press(sheet(page), '(602) 555-0121');
  expect(await dialled.jsonValue()).toEqual(['tel:6025550121']);
});

test('in Wren a renewal is handed to the host', async ({ page }) => {
  await openFeature(page, 'medications', { brand: 'wren' });
  await press(page, /^lisinopril/);
  await press(page, 'Need to transfer a prescription?');
  await press(page.getByRole('dialog', { name: 'Transfer prescriptions' }), 'Close');
  await press(page, 'Request prescription renewal');
  await expect(received(page)).toContainText(
    'navigate {"destination":"prescription","params":{"parentSource":"myHealth","medicationName":"lisinopril 10 mg tablet"}}',
  );
});

test('a patient changes the preferred pharmacy', async ({ page, context, world }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await startSignedIn(page, maximiliana);
  await openFromMyHealth(page, 'Medications');
  await card(page).click();
  await press(page, 'Get directions');
  await page.getByText('Copy address').click();
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toBe('2400 East Camelback Road, Phoenix, AZ 85016');
  await expect(page.getByText('Open in Maps')).toHaveCount(0);
  await expectAccessible(page);

  await press(page, 'Change preferred pharmacy');
  await searchField(page).pressSequentially('cvs');
  await press(page, /^CVS\/pharmacy #9210/);
  await press(sheet(page), SET_PREFERRED);
  await expect(page.getByText('You’ve updated your preferred pharmacy')).toBeVisible();
  await expect(card(page)).toContainText('CVS/pharmacy #92101212 South Greenfield Road, Mesa, AZ');
  expect((await world.traffic.requests('GET_PHARMACY_LIST')).map(({ body }) => body)).toEqual([
    { search: 'cvs' },
  ]);
  expect(await world.traffic.requests('GET_PHARMACY_DEFAULT')).toHaveLength(2);
  expect(await world.medications.defaultPharmacy(maximiliana.email)).toBe('CVS/pharmacy #9210');

  // The pharmacy's screens are gone from beneath the list.
  await expect(searchField(page)).toHaveCount(0);
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: 'Test results' })).toBeVisible();

  await page.reload();
  await openFromMyHealth(page, 'Medications');
  await expect(card(page)).toContainText('CVS/pharmacy #9210');
});

test('a refused change and a failed search show an error, and change nothing', async ({ page, world }) => {
  const notFound = {
    message: 'Not found',
    path: ['patient', 'defaultPharmacy'],
    extensions: { status_code: 404 },
  };
  await world.traffic.fail('GET_PHARMACY_DEFAULT', {
    body: { data: { patient: { __typename: 'Patient', defaultPharmacy: null } }, errors: [notFound] },
    times: 1,
  });
  await openFeature(page, 'medications', { patient: 'newcomer' });
  await press(page, 'Add pharmacy');
  await expect(page.getByText('Search results will appear here')).toBeVisible();

  await world.traffic.fail('GET_PHARMACY_LIST', { error: { message: 'Down' }, times: 1 });
  await searchField(page).fill('rite');
  await expect(page.getByText('Something went wrong...')).toBeVisible();
  await expect(page.getByText('No results')).toHaveCount(0);
  await searchField(page).fill('xyz');
  await expect(page.getByText('No results')).toBeVisible();

  await searchField(page).fill('apothecary');
  await press(page, /^Gilbert Corner/);
  await press(sheet(page), SET_PREFERRED);
  const toasts = sheet(page).getByRole('alert');
  await expect(toasts).toHaveText('An unknown error occurred.');
  expect(await world.traffic.requests('SET_DEFAULT_PHARMACY')).toEqual([]);
  await press(sheet(page), 'Close');

  await searchField(page).fill('walgreens');
  await press(page, /#3177/);
  for (const [fault, message] of [
    [{ error: { message: 'The pharmacy is closed' } }, 'The pharmacy is closed'],
    [
      { body: { data: { preferredPharmacy: { setDefault: { success: false } } } } },
      'An unknown error occurred.',
    ],
  ] as const) {
    await expect(page.getByRole('alert', { includeHidden: true })).toHaveCount(0);
    await world.traffic.fail('SET_DEFAULT_PHARMACY', { ...fault, times: 1 });
    await press(sheet(page), SET_PREFERRED);
    await expect(toasts).toHaveText(message);
  }
  await expect(received(page)).not.toContainText('preferredPharmacyChanged');
  expect(await world.medications.defaultPharmacy(newcomer.email)).toBeNull();

  await press(sheet(page), SET_PREFERRED);
  await expect(card(page)).toContainText('Walgreens Drug Store #3177');
});

test('a pharmacy never has the location of the one opened before', async ({ page, world }) => {
  await openFeature(page, 'pharmacy');
  await searchField(page).fill('walgreens');
  await press(page, /#3177/);
  await expect.poll(() => world.traffic.requests('/staticmap')).not.toEqual([]);
  await press(sheet(page), 'Close');

  await world.traffic.fail(PLACES, { silent: true });
  await press(page, /#5504/);
  expect(await destinationAfter(page, () => press(sheet(page), 'Get directions'))).toEqual({
    api: '1',
    query: 'Walgreens Drug Store #5504, 3420 North Scottsdale Road, Scottsdale, AZ 85251',
  });
});

test('the old pharmacy doesn’t come back when the new one fails to load', async ({ page, world }) => {
  await startSignedIn(page, ben);
  await openFromMyHealth(page, 'Medications');
  await card(page).click();
  await press(page, 'Change preferred pharmacy');
  await searchField(page).fill('walgreens');
  await press(page, 'Clear');
  await page.keyboard.type('saguaro');
  await press(page, /^Saguaro/);
  await world.traffic.fail('GET_PHARMACY_DEFAULT', { error: { message: 'Down' } });
  await press(sheet(page), SET_PREFERRED);
  await expect(searchField(page)).toHaveCount(0);
  await expect(page.getByText('Your pharmacy could not be loaded.')).toBeVisible();
  await expect(button(page, 'Add pharmacy')).toHaveCount(0);
  await expect(page.getByText('cetirizine')).toBeVisible();

  await world.traffic.repair();
  await press(page, 'Back');
  await press(page, 'Medications');
  await expect(card(page)).toContainText('Saguaro Family Pharmacy');
});

test('after a change whose answer got lost, the pharmacy on file counts', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 504/);
  await startSignedIn(page, maximiliana);
  await openFromMyHealth(page, 'Medications');
  await card(page).click();
  await press(page, 'Change preferred pharmacy');
  await searchField(page).fill('saguaro');
  await press(page, /^Saguaro/);
  const unclear = sheet(page).getByRole('alert').filter({ hasText: 'The connection was lost' });
  await world.traffic.fail('SET_DEFAULT_PHARMACY', { status: 504, times: 1 });
  await press(sheet(page), SET_PREFERRED);
  await expect(unclear).toBeVisible();

  await world.traffic.fail('SET_DEFAULT_PHARMACY', { isAnswerLost: true, times: 1 });
  await press(sheet(page), SET_PREFERRED);
  await expect(page.getByText('You’ve updated your preferred pharmacy')).toBeVisible();
  expect(await page.getByText('The connection was lost').count()).toBe(0);
  await expect(card(page)).toContainText('Saguaro Family Pharmacy');
});

for (const [feature, operation, empty] of [
  ['testResults', 'GET_LAB_RESULTS_LIST', 'No test results'],
  ['medications', 'GET_MEDICATIONS', 'No Medications'],
]) {
  test(`${feature}: loading, failed, offline, empty and an unknown account each look different`, async ({
    page,
    world,
    expectProblem,
  }) => {
    expectProblem(/Failed to load resource/);
    const open = (patient = 'newcomer') => openFeature(page, feature, { patient });
    const expectErrorPanel = async () => {
      await expect(page.getByRole('heading', { name: 'Something went wrong...' })).toBeVisible();
      await expect(page.getByText(empty)).toHaveCount(0);
    };

    await world.traffic.fail(operation, { silent: true });
    await open();
    await expect.poll(() => world.traffic.requests(operation)).not.toEqual([]);
    await expect(page.getByRole('progressbar')).toBeVisible();

    const partial = { data: { patient: { __typename: 'Patient', medications: null, labResults: null } } };
    await world.traffic.fail(operation, { body: { ...partial, errors: [{ message: 'Down' }] } });
    await open();
    await expectErrorPanel();

    await world.traffic.repair();
    await page.route('**/service-layer/graphql', route => route.abort());
    await open();
    await expectErrorPanel();

    await page.unrouteAll();
    await open();
    await expect(page.getByText(empty)).toBeVisible();
    await expect(page.getByRole('tab')).toHaveCount(0);

    await open('walter');
    await expect(page.getByText('Unable to connect to account')).toBeVisible();
  });
}

test('without the inactive medications the active ones stay, and neither tab reads as complete', async ({
  page,
}) => {
  await page.route('**/service-layer/graphql', route =>
    route.request().postData()?.includes('"HISTORICAL"')
      ? route.fulfill({ json: { data: { patient: null }, errors: [{ message: 'Down' }] } })
      : route.continue(),
  );
  await openFeature(page, 'medications');
  await expect(page.getByText(/^atorvastatin/)).toBeVisible();
  await expect(page.getByText('Some medications could not be loaded.')).toBeVisible();
  await page.getByRole('tab', { name: 'Inactive' }).click();
  await expect(page.getByText('Something went wrong...')).toBeVisible();
  await expect(page.getByText('No Medications')).toHaveCount(0);
});

test('offline, the stored record stays, and says that it may be incomplete', async ({
  page,
  expectProblem,
}) => {
  expectProblem(/Failed to load resource/);
  const expectRecord = async (noticeCount: number) => {
    const notice = page.getByRole('alert').filter({ hasText: 'could not be loaded.', visible: true });
    await press(page, 'Medications');
    await expect(notice).toHaveCount(noticeCount);
    await expect(page.getByText(/^atorvastatin/)).toBeVisible();
    await press(page, 'Back');
    await press(page, 'Test results');
    await expect(notice).toHaveCount(noticeCount);
    await press(page, /^Lipid panel/);
    await expect(notice).toHaveCount(noticeCount);
    await expect(page.getByText('Ordered by Amara Lindqvist, MD')).toBeVisible();
    await press(page, 'Back');
    await press(page, 'Back');
  };
  await page.clock.install();
  await startSignedIn(page, maximiliana);
  await openTab(page, 'My health');
  await expectRecord(0);
  await page.route('**/service-layer/graphql', route => route.abort());
  await page.clock.fastForward('20:00');
  await expectRecord(1);
});

test('a second patient on the phone sees nothing of the first', async ({ page }) => {
  const expectRecord = async (result: string, medication: string, pharmacy: string) => {
    await openFromMyHealth(page, 'Test results');
    await expect(page.getByRole('button', { name: /, 20\d\d$/ }).first()).toContainText(result);
    await press(page, 'Back');
    await press(page, 'Medications');
    await expect(page.getByRole('button', { name: /Added on/ }).first()).toContainText(medication);
    await expect(card(page)).toContainText(pharmacy);
    await press(page, 'Back');
  };
  await startSignedIn(page, maximiliana);
  await expectRecord('Lipid panel', 'atorvastatin', 'Camelback Pharmacy');
  await signOut(page);
  await signIn(page, ben);
  await expectRecord('Hemoglobin A1c', 'cetirizine', 'CVS/pharmacy #7078');
});
