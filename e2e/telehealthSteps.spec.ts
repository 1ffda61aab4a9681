import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { callsOf, openTelehealthAt, refuse } from './telehealth';
import { attachFile, chooseAddress, expectScreen, expectStep, field, fillEveryStep } from './telehealthSteps';
import { expectAccessible, expectHome, press, startSignedIn, test } from './world';

const { ben, maximiliana } = samplePatients;

const failure = (page: Page) => page.getByText('Something went wrong, please try again.');

test('the vendor stores the answer to every step', async ({ page, world }) => {
  test.slow();
  await openTelehealthAt(page, world, ben, 'TelehealthReasonForVisit');
  await chooseAddress(page, 'Tempe', /^Tempe/);
  await fillEveryStep(page, () => expectAccessible(page));
  await expectScreen(page, 'TelehealthInsurance');

  expect(await world.telehealth.held(ben.email)).toMatchObject({
    conditions: ['Asthma'],
    allergies: ['Aspirin'],
    medications: [{ displayName: expect.stringMatching(/^Amoxicillin/) }],
    vitals: ['181.3', '5', '11', '100.4', '122', '78'],
    pharmacy: { name: 'Doorstep Rx' },
    shippingAddress: { line1: '16 West 8th Street', postalCode: '85281' },
    visitContext: {
      reason: 'A sore throat since Tuesday',
      attachments: [{ name: 'throat.pdf' }],
      sharesHealthSummary: true,
      hasAcceptedPrivacyNotice: true,
      callbackNumber: '6025550199',
      guests: ['sister@example.com'],
    },
  });
});

test('a refused reason stays on its step, only the file that failed is sent again, and "Yes, exit" ends on home', async ({
  page,
  world,
}) => {
  await openTelehealthAt(page, world, ben, 'TelehealthReasonForVisit');
  await refuse(world, 'setReasonForVisit', { times: 1 });
  await field(page, 'Reason').fill('A rash');
  await press(page, 'Continue');
  await expect(failure(page)).toBeVisible();
  await expect(field(page, 'Reason')).toHaveValue('A rash');
  const isSaved = page.waitForResponse('**/telehealth/setReasonForVisit');
  await world.traffic.fail('/telehealth/setReasonForVisit', { silent: true });
  await press(page, 'Continue');
  await press(page, 'Close');
  await world.traffic.repair();
  await isSaved;
  // The next step would have opened by then, and closed the question.
  await page.waitForTimeout(500);
  await press(page, "No, I'll stay");

  for (const name of ['arm.pdf', 'leg.pdf', 'back.pdf']) await attachFile(page, name);
  await refuse(world, 'uploadAttachment', { times: 1 });
  await press(page, 'Continue');
  await expect(page.getByText('Error uploading attachments!')).toBeVisible();
  await expect(page.locator('[aria-invalid=true]')).toHaveCount(1);
  await press(page, 'Continue');
  await expectStep(page, 'Confirm your information is correct');
  // Well before it would go by itself.
  await expect(page.getByText('Error uploading attachments!')).toBeHidden({ timeout: 1000 });
  await expect(page.getByLabel('Date of birth: 4/21/1987')).toBeVisible();
  expect(await callsOf(world, 'uploadAttachment')).toHaveLength(4);
  expect((await world.telehealth.held(ben.email)).visitContext?.attachments).toHaveLength(3);

  await press(page, 'Close');
  await press(page, "No, I'll stay");
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, 'Close');
  await press(page, 'Yes, exit');
  await expectHome(page);
});

test('a refused allergy list stays, and medications that fail to load are never written', async ({
  page,
  world,
}) => {
  await openTelehealthAt(page, world, maximiliana, 'TelehealthAllergies');
  await expect(page.getByRole('checkbox', { name: 'Penicillin' })).toBeChecked();
  await refuse(world, 'updateAllergies', { times: 1 });
  await refuse(world, 'getMedications', { times: 1 });
  await page.getByRole('checkbox', { name: 'Aspirin' }).click();
  await press(page, 'Continue');
  await expect(failure(page)).toBeVisible();
  await press(page, 'Continue');

  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await expect(field(page, 'Search medications')).toHaveCount(0);
  await press(page, 'Continue');
  await expect(field(page, 'Weight')).toHaveValue('150.5');
  expect(await callsOf(world, 'updateMedications')).toEqual([]);

  await press(page, 'Back');
  await press(page, 'Try again');
  await refuse(world, 'searchMedications', { times: 1 });
  await field(page, 'Search medications').click();
  await expect(page.getByRole('button', { name: /^Remove Metformin/ })).toBeVisible();
  await field(page, 'Search medications').fill('ato');
  await expect(failure(page)).toBeVisible();
  await press(page, 'Clear search');
  await press(page, /^Remove Metformin/);
  await press(page, 'Continue');
  await expectStep(page, 'What are your current vital signs?');
  const { allergies, medications } = await world.telehealth.held(maximiliana.email);
  expect([...allergies].sort()).toEqual(['Aspirin', 'Penicillin']);
  expect(medications).toMatchObject([{ displayName: expect.stringMatching(/^Lisinopril/) }]);
});

test('a failed search doesn’t say that there is no pharmacy, and the one chosen is the one on file', async ({
  page,
  world,
}) => {
  await refuse(world, 'getConsumerPharmacy', { times: 1 });
  await openTelehealthAt(page, world, maximiliana, 'TelehealthPharmacy');
  await press(page, 'Try again');
  await expect(page.getByText('Copper State Pharmacy')).toBeVisible();
  await chooseAddress(page, 'Tempe', /^Tempe/);
  await refuse(world, 'searchPharmaciesByLatLng');
  await refuse(world, 'searchPharmaciesByZipCode');
  await press(page, 'Another pharmacy');
  await expect(page.getByText('There was an error fetching pharmacies.')).toBeVisible();
  await expect(page.getByText('No pharmacies in your area')).toHaveCount(0);

  await world.traffic.repair();
  await press(page, 'Try again');
  await expect(page.getByRole('button', { name: /Northstar Drugs 85281/ })).toBeVisible();

  const searches = async () =>
    [
      ...(await callsOf(world, 'searchPharmaciesByLatLng')),
      ...(await callsOf(world, 'searchPharmaciesByZipCode')),
    ].length;
  await refuse(world, 'searchPharmaciesByLatLng');
  await refuse(world, 'searchPharmaciesByZipCode');
  await chooseAddress(page, 'Phoenix', /^Phoenix/);
  await expect(page.getByRole('button', { name: /near Phoenix/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /Northstar Drugs 85281/ })).toBeVisible();
  await world.traffic.repair();
  const searchesSoFar = await searches();
  await field(page, 'Search pharmacy by name').fill('north');
  await chooseAddress(page, 'Phoenix', /^Phoenix/);
  await expect.poll(searches).toBe(searchesSoFar + 1);
  await expect(field(page, 'Search pharmacy by name')).toHaveValue('');

  await field(page, 'Search pharmacy by name').fill('north');
  await press(page, 'Clear search');
  await page.keyboard.type('green');
  const pharmacies = page.getByRole('button', { name: /Greenleaf/ });
  await world.traffic.fail('/telehealth/updatePharmacy', { silent: true });
  await pharmacies.first().click();
  await expect(pharmacies.last()).toBeDisabled();
  await world.traffic.repair();
  await expect(field(page, 'Phone number')).toHaveValue('+1 602-555-0142');
  await press(page, 'Back');
  await press(page, 'Go back');
  await expect(page.getByRole('button', { name: /Greenleaf/ })).toBeVisible();
  await expect(page.getByText('Copper State Pharmacy')).toHaveCount(0);
});

test('a medicine isn’t sent to a new street in the last address’s city', async ({ page, world }) => {
  await openTelehealthAt(page, world, ben, 'TelehealthPharmacy');
  await chooseAddress(page, 'Tempe', /^Tempe/);
  await press(page, 'Add a pharmacy');
  await press(page, 'Delivery');
  await press(page, /Doorstep Rx/);
  await expect(field(page, 'City')).toHaveValue('Tempe');
  const chooseStreet = async (typed: string) => {
    await field(page, 'Street address').fill(typed);
    await press(page, /^55 North Center Street/);
  };
  await world.traffic.fail('/maps/api/place/details/json', { body: { status: 'UNKNOWN_ERROR' }, times: 1 });
  await chooseStreet('55 North');
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await chooseStreet('55 North Center');
  await expect(field(page, 'City')).toHaveValue('Mesa');
  await press(page, 'Continue');
  await expectScreen(page, 'TelehealthCallbackNumber');
  expect(await world.telehealth.held(ben.email)).toMatchObject({
    shippingAddress: { line1: '55 North Center Street', city: 'Mesa', postalCode: '85201' },
  });
});

test('details, consents and relationships that the vendor doesn’t answer about don’t end the visit', async ({
  page,
  world,
}) => {
  await refuse(world, 'getConsumer');
  await refuse(world, 'getSubscriberRelationships', { times: 1 });
  await world.traffic.fail('/telehealth/setShareHealthSummary', { silent: true });
  await openTelehealthAt(page, world, ben, 'TelehealthDemographicOverview');
  await expect(page.getByText('There was an error fetching your demographic info.')).toBeVisible();
  await page.getByRole('checkbox', { name: /I acknowledge/ }).click();
  await press(page, 'Continue');
  await expect(page.getByRole('checkbox', { name: 'Asthma' })).toBeVisible();

  await page.evaluate("app.jump('TelehealthInsuranceDetail')");
  await field(page, 'Subscriber ID').fill('H-1234');
  await page.getByRole('radio', { name: 'No' }).click();
  await field(page, 'First name').fill('Ada');
  await press(page, 'Try again');
  await expect(page.getByLabel('Relationship to subscriber')).toBeVisible();
  await expect(field(page, 'Subscriber ID')).toHaveValue('H-1234');
  await expect(field(page, 'First name')).toHaveValue('Ada');
});

test('"Try again" searches pharmacies also after the sign-in has given up', async ({ page, world }) => {
  await refuse(world, 'loginWithToken');
  await startSignedIn(page, maximiliana, 'dev/app?screen=TelehealthPharmacySearch');
  await chooseAddress(page, 'Tempe', /^Tempe/);
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible({ timeout: 15_000 });
  await world.traffic.repair();
  await tryAgain.click();
  await expect(page.getByRole('button', { name: /Northstar Drugs 85281/ })).toBeVisible();
});

test('a guest who is removed after "Continue" is no longer invited', async ({ page, world }) => {
  const guests = async () => (await world.telehealth.held(ben.email)).visitContext?.guests;
  await openTelehealthAt(page, world, ben, 'TelehealthInviteGuests');
  await press(page, 'Add a guest');
  await field(page, 'Email address').fill('ada@example');
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await field(page, 'Email address').fill('ada@example.com');
  await press(page, 'Add another guest');
  await field(page, 'Email address').last().fill('bo@example.com');
  await page.getByRole('button', { name: 'Remove guest' }).first().click();
  await expect(field(page, 'Email address')).toHaveValue('bo@example.com');
  await press(page, 'Continue');
  await expectScreen(page, 'TelehealthInsurance');
  expect(await guests()).toEqual(['bo@example.com']);

  await press(page, 'Back');
  await press(page, 'Remove guest');
  await press(page, 'Not now');
  await expect.poll(guests).toEqual([]);
});
