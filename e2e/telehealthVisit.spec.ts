import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { callsOf, openTelehealthAt, refuse, storeCard, visitPage } from './telehealth';
import { chooseAddress, expectScreen, expectStep, field, fillEveryStep } from './telehealthSteps';
import { expectAccessible, expectHome, expectNoToast, press, startSignedIn, test } from './world';

const { ben, maximiliana } = samplePatients;

const startButton = (page: Page) => page.getByRole('button', { name: 'Start visit' });
const consent = (page: Page) =>
  page.getByRole('checkbox', { name: /^I (certify|acknowledge and agree)/ }).click();
const choose = (page: Page, name: string, label: string) =>
  page.getByRole('combobox', { name }).selectOption({ label });
const expectWaitingRoom = (page: Page) =>
  expect(visitPage(page).getByRole('heading', { name: 'Waiting room' })).toBeVisible();
const pressInVisit = (page: Page, name: string) => visitPage(page).getByRole('button', { name }).click();

const fill = async (page: Page, values: Record<string, string>) => {
  for (const [name, value] of Object.entries(values)) await field(page, name).fill(value);
};

test('a whole visit from home to its end, and the next one skips the terms', async ({ page, world }) => {
  test.slow();
  await startSignedIn(page, ben);
  await press(page, /^Set location/);
  await page.getByRole('textbox', { name: /address/i }).fill('Tempe');
  await press(page, 'Tempe, AZ, USA');
  await press(page, /Virtual urgent care/);
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await page.getByRole('checkbox', { name: 'I have read and agree to the Terms of Use' }).click();
  await refuse(world, 'acceptOutstandingDisclaimer', { times: 1 });
  await press(page, 'Continue');
  await expect(page.getByText('Something went wrong, please try again.')).toBeVisible();
  await press(page, 'Continue');
  await expect(page.getByText(/^Evergreen Complete, /)).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Continue');
  await press(page, /Priya Raman/);
  await press(page, 'Select provider');
  await press(page, 'Yes, I’m in Arizona');
  await fillEveryStep(page);
  await press(page, 'I will pay myself');
  await expectStep(page, 'Your cost today: $79.00');
  await page.getByRole('checkbox', { name: /resulting in today’s \$79\.00 fee/ }).click();
  await expect(startButton(page)).toBeDisabled();
  await expectAccessible(page);

  await press(page, /Add credit card/);
  await fill(page, {
    Name: 'Ben Payer',
    'Card number': '4242 4242 4242 4242',
    CVV: '737',
    'Billing address': '1 Main Street',
    City: 'Tempe',
    'Zip code': '85281',
  });
  await field(page, 'Expiration date').pressSequentially('1299');
  await choose(page, 'State', 'AZ');
  await expectAccessible(page);
  await press(page, 'Add credit card');
  await expect(page.getByText('Visa - 4242')).toBeVisible();
  await press(page, 'Start visit');
  await pressInVisit(page, 'Provider joins');
  await pressInVisit(page, 'End visit');
  await expectHome(page);

  const held = await world.telehealth.held(ben.email);
  expect(held).toMatchObject({
    card: { last4Digits: '4242', expirationYear: 2099, billingAddress: { state: 'AZ' } },
    endedVisits: [
      {
        outcome: 'finished',
        providerId: 'raman',
        guests: ['sister@example.com'],
        cost: { expectedCost: 79 },
      },
    ],
  });
  const logged = [
    held,
    await callsOf(world, 'updatePaymentMethod'),
    await world.traffic.requests('/crash-log'),
  ];
  expect(JSON.stringify(logged)).not.toMatch(/4242 ?4242/);

  await press(page, /Virtual urgent care/);
  await expectStep(page, 'Virtual Urgent Care');
  await press(page, 'Continue');
  await press(page, 'See next provider');
  await field(page, 'Reason').fill('Still sore');
  await press(page, 'Continue');
  await press(page, 'Not now');
  await page.getByRole('checkbox', { name: /I acknowledge/ }).click();
  await press(page, 'Continue');
  await expect(page.getByRole('checkbox', { name: 'Asthma' })).toBeChecked();
});

test('a plan at $0 needs no card, one with deferred billing does, and self-pay drops the plan', async ({
  page,
  world,
}) => {
  await openTelehealthAt(page, world, ben, 'TelehealthInsurance');
  await press(page, 'I have insurance');
  await choose(page, 'Insurance provider', 'Tamarack Employee Health');
  await field(page, 'Subscriber ID').fill('T-1');
  await press(page, 'Continue');
  await expectStep(page, 'Your cost today: $0.00');
  await consent(page);
  await expect(page.getByText('No payment method')).toBeVisible();
  await expect(startButton(page)).toBeDisabled();
  await expect(page.getByText('Plan eligibility unconfirmed')).toBeHidden();

  await page.evaluate("app.jump('TelehealthInsuranceDetail')");
  // The vendor still holds the plan's $0 after a failed build.
  await refuse(world, 'buildVisit', { times: 2 });
  await choose(page, 'Insurance provider', 'Granite Basic');
  await press(page, 'Continue');
  await expect(page.getByText('We couldn’t check your coverage.')).toBeVisible();
  await press(page, "My plan isn't listed");
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await expect(page.getByText('Your cost today')).toHaveCount(0);
  await press(page, 'Try again');
  await expectStep(page, 'Your cost today: $79.00');

  await page.evaluate("app.jump('TelehealthInsuranceDetail')");
  await choose(page, 'Insurance provider', 'Evergreen Complete');
  await press(page, 'Continue');
  await expectStep(page, 'Your plan is accepted');
  await expect(startButton(page)).toBeDisabled();
  await consent(page);
  await press(page, 'Start visit');
  await expectWaitingRoom(page);
  expect((await world.telehealth.held(ben.email)).openVisit?.cost).toMatchObject({ expectedCost: 0 });
  await pressInVisit(page, 'Provider declines');
  await press(page.getByRole('dialog'), 'OK');
  await expectScreen(page, 'Dashboard');
});

test('an unconfirmed plan can be edited, or paid for by the patient', async ({ page, world }) => {
  await storeCard(world, ben);
  await refuse(world, 'getHealthPlans', { times: 1 });
  await openTelehealthAt(page, world, ben, 'TelehealthInsuranceDetail');
  await press(page, 'Try again');
  await choose(page, 'Insurance provider', 'Bluewater Family Plan');
  await field(page, 'Subscriber ID').fill('L-77');
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await choose(page, 'Insurance provider', 'Lantern Mutual');
  await page.getByRole('radio', { name: 'No' }).click();
  await choose(page, 'Month', 'February');
  await fill(page, { 'First name': 'Ada', 'Last name': 'Holder', Day: 'a30', Year: '1980' });
  await press(page, 'Continue');
  await expect(page.getByText('Invalid date')).toBeVisible();
  await expectAccessible(page);
  expect(await callsOf(world, 'updateInsuranceSubscription')).toEqual([]);
  await choose(page, 'Month', 'March');
  await expect(page.getByText('Invalid date')).toBeHidden();

  await refuse(world, 'getVisitCost', { times: 1 });
  await press(page, 'Continue');
  await expect(page.getByText('We couldn’t check your coverage.')).toBeVisible();
  await press(page, 'Continue');
  await expectStep(page, 'Plan eligibility unconfirmed');
  await expect(page.getByText('Subscriber ID: L-77')).toBeVisible();
  expect((await callsOf(world, 'updateInsuranceSubscription')).at(-1)).toMatchObject([
    { relationship: 'Spouse', month: '03', day: '30', year: '1980' },
  ]);
  await press(page, 'Edit Insurance');
  await expect(field(page, 'Day')).toHaveValue('30');

  await choose(page, 'Insurance provider', 'Granite Basic');
  await press(page, 'Continue');
  await press(page, 'Continue to self-pay');
  await expect(page.getByText('We were unable to verify your insurance plan.')).toBeVisible();
  await consent(page);
  await press(page, 'Start visit');
  await expectWaitingRoom(page);
});

test('an expired card blocks the visit, a declined one shows an error, and a coupon lowers the cost', async ({
  page,
  world,
}) => {
  await openTelehealthAt(page, world, maximiliana, 'TelehealthVisitCost');
  await consent(page);
  await expect(page.getByText('Your credit card is expired.')).toBeVisible();
  await expect(startButton(page)).toBeDisabled();

  await field(page, 'Coupon code').fill('WRONG');
  await press(page, 'Apply');
  await expect(page.getByText('Coupone code invalid.')).toBeVisible();
  await refuse(world, 'getVisitCost', { times: 1 });
  await field(page, 'Coupon code').fill('FEELBETTER');
  await press(page, 'Apply');
  await expect(page.getByText('An unknown error occurred.')).toBeVisible();
  await expectStep(page, 'Your cost today: $59.00');
  await expect(page.getByText('Coupone code invalid.')).toBeHidden();

  await press(page, /Visa - 1881/);
  await expectStep(page, 'Pay $59.00');
  await fill(page, { 'Card number': '4000 0000 0000 0002', 'Expiration date': '12/99', CVV: '123' });
  await press(page, 'Update credit card');
  await expect(field(page, 'CVV')).toBeEmpty();
  await expect(field(page, 'Card number')).toHaveValue('4000 0000 0000 0002');
  await expect(page.getByText('Required')).toBeHidden();
  await expect(page.getByText('Verify your credit card details')).toBeVisible();
  await fill(page, { 'Card number': '5555555555554444', 'Expiration date': '12/99', CVV: '123' });
  await press(page, 'Update credit card');
  await expect(page.getByText('Mastercard - 4444')).toBeVisible();
  await expect(startButton(page)).toBeEnabled();
});

test('a card or coupon whose answer is lost counts once the vendor confirms it, and else as unknown', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 504/);
  await storeCard(world, ben);
  await openTelehealthAt(page, world, ben, 'TelehealthVisitCost');
  await consent(page);
  const lose = (operation: string) =>
    world.traffic.fail(`/telehealth/${operation}`, { isAnswerLost: true, times: 1 });
  const unclear = page.getByText(/so we can’t tell whether your last answer .* was saved/);

  await lose('applyCouponCode');
  await refuse(world, 'getVisitCost', { times: 1 });
  await field(page, 'Coupon code').fill('FEELBETTER');
  await press(page, 'Apply');
  await expect(unclear).toBeVisible();
  await expect(page.getByText('Coupone code invalid.')).toBeHidden();
  await press(page, 'Apply');
  await expectStep(page, 'Your cost today: $59.00');
  expect(await callsOf(world, 'applyCouponCode')).toHaveLength(1);

  const enterCard = async (number: string) => {
    await fill(page, { 'Card number': number, 'Expiration date': '12/99', CVV: '123' });
    await lose('updatePaymentMethod');
    await press(page, 'Update credit card');
  };
  await press(page, /Visa - 4242/);
  await world.traffic.fail('/telehealth/updatePaymentMethod', { status: 504, times: 1 });
  await fill(page, { 'Card number': '4111 1111 1111 1111', 'Expiration date': '12/99', CVV: '123' });
  await press(page, 'Update credit card');
  await expect(page.getByText('Verify your credit card details')).toBeVisible();
  await press(page, 'Close');
  await expect(startButton(page)).toBeEnabled();

  await press(page, /Visa - 4242/);
  await enterCard('5555 5555 5555 4444');
  await expect(page.getByText('Mastercard - 4444')).toBeVisible();
  await press(page, /Mastercard - 4444/);
  await refuse(world, 'getPaymentMethod', { times: 1 });
  await enterCard('4111 1111 1111 1111');
  await expect(unclear).toBeVisible();
  await press(page, 'Close');
  // It would be charged to a card that the patient can't see.
  await expect(startButton(page)).toBeDisabled();
  await press(page, 'Try again');
  await expect(page.getByText('Visa - 1111')).toBeVisible();
  await expect(startButton(page)).toBeEnabled();
});

test('a coupon that the vendor takes but doesn’t apply is invalid', async ({ page, world }) => {
  await openTelehealthAt(page, world, ben, 'TelehealthVisitCost');
  await world.traffic.fail('/telehealth/applyCouponCode', { body: {} });
  await field(page, 'Coupon code').fill('EXPIRED');
  await press(page, 'Apply');
  await expect(page.getByText('Coupone code invalid.')).toBeVisible();
});

test('the visit can’t start while the cost after a coupon is unknown', async ({ page, world }) => {
  await storeCard(world, ben);
  await openTelehealthAt(page, world, ben, 'TelehealthVisitCost');
  await consent(page);
  await refuse(world, 'getVisitCost', { times: 2 });
  await field(page, 'Coupon code').fill('FEELBETTER');
  await press(page, 'Apply');
  await expect(page.getByText('An unknown error occurred.')).toBeVisible();
  await expect(startButton(page)).toBeDisabled();
  await press(page, 'Apply');
  await expectStep(page, 'Your cost today: $59.00');
  await expect(startButton(page)).toBeEnabled();
  expect(await callsOf(world, 'applyCouponCode')).toHaveLength(1);
});

test('a card that fails to load isn’t shown as missing, and can be loaded again', async ({ page, world }) => {
  await storeCard(world, ben);
  // The step itself tries twice.
  await refuse(world, 'getPaymentMethod', { times: 2 });
  await openTelehealthAt(page, world, ben, 'TelehealthVisitCost');
  await expect(page.getByText('An unknown error occurred.')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Payment method\s*Add credit card/ })).toBeVisible();
  await press(page, 'Try again');
  await expect(page.getByText('Visa - 4242')).toBeVisible();
});

test('a provider who has gone offline leads to a fresh list, at whichever step', async ({ page, world }) => {
  await storeCard(world, ben);
  await openTelehealthAt(page, world, ben, 'Dashboard');
  await chooseAddress(page, 'Tempe', /^Tempe/);
  await expectScreen(page, 'Dashboard');
  await page.evaluate("app.jump('TelehealthProviders')");
  await expect(page.getByText('Priya Raman', { exact: true })).toBeVisible();
  const dialog = page.getByRole('dialog', { name: 'Provider unavailable' });
  const expectFreshList = async (reads: number) => {
    await press(dialog, 'Ok');
    await expect.poll(() => callsOf(world, 'getProviders')).toHaveLength(reads);
  };

  await page.evaluate("app.jump('TelehealthVisitCost')");
  await consent(page);
  await world.telehealth.takeOffline(['raman']);
  await press(page, 'Start visit');
  await expectFreshList(2);

  await page.evaluate("app.jump('TelehealthInsuranceDetail')");
  await choose(page, 'Insurance provider', 'Tamarack Employee Health');
  await field(page, 'Subscriber ID').fill('T-1');
  await press(page, 'Continue');
  await expectFreshList(3);

  await page.evaluate("app.jump('TelehealthVisitCost')");
  await expectFreshList(4);
  await expect(page.getByRole('button', { name: /Marcus Oyelaran/ })).toBeVisible();
  await expect(page.getByText('Priya Raman', { exact: true })).toHaveCount(0);

  // The notice doesn't follow a patient who exits.
  const hasFailed = page.waitForResponse('**/telehealth/buildVisit');
  await world.traffic.fail('/telehealth/buildVisit', { silent: true });
  await page.evaluate("app.jump('TelehealthVisitCost')");
  await press(page, 'Close');
  await world.traffic.repair();
  await hasFailed;
  await press(page, 'Yes, exit');
  await expectScreen(page, 'Dashboard');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the search for the first available provider may fail, be left, or reach the waiting room', async ({
  page,
  world,
  expectProblem,
}) => {
  test.slow();
  expectProblem(/status of 504/);
  await storeCard(world, ben);
  await openTelehealthAt(page, world, ben, 'TelehealthProviders');
  await press(page, 'See next provider');
  await expectScreen(page, 'TelehealthReasonForVisit');
  await page.evaluate("app.jump('TelehealthVisitCost')");
  await consent(page);

  await refuse(world, 'findFirstAvailable', { times: 1 });
  await press(page, 'Start visit');
  await expect(page.getByText('No providers found. Please try again.')).toBeVisible();

  await world.telehealth.setPractice({ searchFindsNobody: true });
  await press(page, 'Start visit');
  await expectStep(page, 'One moment please..');
  const nobodyFound = page.getByText('No providers are available right now.');
  await expect(nobodyFound).toBeVisible();
  // The toast covers the header.
  await expect(nobodyFound).toBeHidden();

  await world.traffic.fail('/telehealth/findFirstAvailable', {
    silent: true,
    body: { error: { code: 'REFUSED', message: 'Down' } },
    times: 1,
  });
  await press(page, 'Start visit');
  await expectStep(page, 'One moment please..');
  const hasFailed = page.waitForResponse('**/telehealth/findFirstAvailable');
  await press(page, 'Back');
  await world.traffic.repair();
  await hasFailed;
  await page.evaluate("app.jump('TelehealthVisitCost')");
  await consent(page);
  await expectNoToast(page, 'No providers found. Please try again.');

  await world.telehealth.setPractice({ searchFindsNobody: false });
  await press(page, 'Start visit');
  await expectStep(page, 'One moment please..');
  const hasFound = page.waitForResponse(
    async response =>
      response.url().includes('/telehealth/events') && (await response.text()).includes('findFirstAvailable'),
  );
  await press(page, 'Back');
  await hasFound;
  await page.evaluate("app.jump('TelehealthVisitCost')");
  await consent(page);
  expect(await callsOf(world, 'joinWaitingRoom')).toEqual([]);

  // The visit is open with the vendor, so the patient has to get in.
  await world.traffic.fail('/telehealth/joinWaitingRoom', { isAnswerLost: true, times: 1 });
  await press(page, 'Start visit');
  await expectWaitingRoom(page);
});
