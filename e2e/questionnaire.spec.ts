import { expect, type Page, type Route } from '@playwright/test';
import { calendarIds } from '../sandbox/booking/calendars';
import { samplePatients } from '../sandbox/patients/data';
import {
  describeSymptoms,
  laterSlot,
  openFlow,
  openTimes,
  pick,
  pickDate,
  slots,
  startInTempe,
} from './booking';
import { expectAccessible, expectHome, press, test } from './world';

const { ben } = samplePatients;
const FLOW_LIST = 'What kind of care can we help you find?';
const KICKOUT = 'Unfortunately, this type of appointment needs to be booked over the phone';

const see = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const continueButton = (page: Page) => page.getByRole('button', { name: 'Continue' });

const answer = async (page: Page, name: 'Yes' | 'No') => {
  await page.getByRole('radio', { name, exact: true }).click();
  await press(page, 'Continue');
};

test.beforeEach(({ page }) => startInTempe(page, ben));

test('the long flow sends each answer in its format, and its reason goes into this booking only', async ({
  page,
  world,
}) => {
  test.slow();
  await world.visits.clear(ben.email);
  await openFlow(page, 'New symptom or illness');
  await expect(page.getByRole('link', { name: 'call 911' })).toBeVisible();
  await expect(continueButton(page)).toBeDisabled();
  await answer(page, 'No');

  await describeSymptoms(page, '0a.7');
  await field(page, 'Your temperature in °F').fill('99a.5');
  await page.getByRole('spinbutton', { name: 'When did you measure it?' }).click();
  await page.locator('input[type=datetime-local]').fill('2999-01-01T10:00');
  await expect(page.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await press(page, 'Cancel');
  await pickDate(page, 'When did you measure it?', '2024-03-05T14:30');
  await expectAccessible(page);
  await press(page, 'Continue');

  await field(page, 'What should we call you?').fill('Benny');
  await field(page, 'Your email address').fill('ben@example.com');
  await field(page, 'Your phone number').fill('(480) 555-0100');
  await pickDate(page, 'The best time to call', '09:05');
  await field(page, 'The copay on your insurance card').fill('$12.50');
  await press(page, 'Continue');

  await laterSlot(page).click();
  await press(page, 'Schedule this appointment');
  await press(page, 'Done');
  await expectHome(page);

  type Input = { input: { responses: { elementRef: string; responseValue: string }[] } };
  const pages = (await world.traffic.requests('ContinueDecisionSupport')).map(({ body }) =>
    Object.fromEntries((body as Input).input.responses.map(entry => [entry.elementRef, entry.responseValue])),
  );
  expect(pages).toEqual([
    { isEmergency: 'false' },
    {
      area: 'null',
      description: 'Dizzy\nand tired',
      since: '2024-03-05',
      pain: '07',
      temperature: '99.5',
      measuredAt: '2024-03-05 02:30 PM',
    },
    { name: 'Benny', email: 'ben@example.com', phone: '(480) 555-0100', callAt: '09:05 AM', copay: '12.50' },
  ]);
  expect((await world.traffic.requests('GetAvailabilities'))[0].body).toMatchObject({
    querySelectedCalendarIds: true,
    selectedCalendarIds: calendarIds.ownProvider,
    calendarIds: calendarIds.otherProviders,
  });
  expect(await world.traffic.requests('bookAppointment')).toMatchObject([
    { body: { data: { reasonForAppointment: 'New symptom: Dizzy\nand tired' } } },
  ]);
  expect(await world.visits.all(ben.email)).toHaveLength(1);

  await openTimes(page);
  await laterSlot(page).click();
  await expect(field(page, 'Reason')).toHaveValue('');
});

test('a rejected page lists its errors above empty fields, and doesn’t count as a step for Back', async ({
  page,
  world,
}) => {
  await openFlow(page, 'New symptom or illness');
  await answer(page, 'No');
  await describeSymptoms(page, '11');
  await press(page, 'Continue');
  await expect(page.getByText('• Pain must be at most 10.')).toBeInViewport();
  await expect(field(page, 'Describe your symptoms')).toHaveValue('');
  await expect(page.getByText('None of these')).toHaveCount(0);
  await expect(continueButton(page)).toBeDisabled();
  await describeSymptoms(page, '1');

  // The server has moved on by the time that it takes the patient back.
  await world.traffic.fail('ContinueDecisionSupport', { silent: true });
  await press(page, 'Continue');
  await press(page, 'Back');
  await world.traffic.repair();
  await see(page, 'First, your safety');
  await press(page, 'Back');
  await see(page, FLOW_LIST);
  await expect
    .poll(() => world.decisionSupport.sessions())
    .toEqual([{ flowId: 'symptoms', step: 'safety', status: 'abandoned' }]);
});

test('the close button confirms first, and only the form abandons its flow session', async ({
  page,
  world,
}) => {
  await openFlow(page, 'Annual physical');
  await page.getByRole('radio', { name: 'No' }).click();
  await press(page, 'Close');
  await press(page, "No, I'll stay");
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('radio', { name: 'No' })).toBeChecked();
  await press(page, 'Close');
  await press(page, 'Yes, exit');
  await see(page, FLOW_LIST);
  await expectAccessible(page);

  await press(page, 'Back');
  await openTimes(page, 'Only my provider');
  await expect(slots(page).first()).toBeVisible();
  await press(page, 'Close');
  await press(page, 'Yes, exit');
  await see(page, FLOW_LIST);
  expect(await world.decisionSupport.sessions()).toMatchObject([
    { status: 'abandoned' },
    { status: 'ended' },
  ]);
  expect(await world.traffic.requests('AbandonDecisionSupport')).toHaveLength(1);
  expect(await world.traffic.requests('GetAvailabilities')).toMatchObject([
    { body: { calendarIds: calendarIds.ownProvider, geo: null } },
  ]);
});

test('"Close" while the last page is being sent doesn’t open the times before the patient has answered', async ({
  page,
  world,
}) => {
  const closeWhileSending = async () => {
    await openFlow(page, 'Follow-up visit');
    await pick(page, 'Who would you like to see?', 'Any provider');
    await world.traffic.fail('ContinueDecisionSupport', { silent: true });
    await press(page, 'Continue');
    await press(page, 'Close');
    await world.traffic.repair();
  };
  await closeWhileSending();
  await press(page, 'Yes, exit');
  await see(page, FLOW_LIST);
  expect(await world.traffic.requests('GetAvailabilities')).toEqual([]);

  await press(page, 'Back');
  await closeWhileSending();
  await press(page, "No, I'll stay");
  await expect(slots(page).first()).toBeVisible();
});

test('a failed start, continue or list shows an error, and Back leaves after a pending "Continue"', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 50[04]/);
  const errorsOnly = (name: string) => ({
    body: { data: { [name]: { errors: [], flowResponse: null } } },
    times: 1,
  });
  await world.traffic.fail('StartDecisionSupport', errorsOnly('startDecisionSupport'));
  await openFlow(page, 'New symptom or illness');
  await expect(page.getByText('Unable to book this appointment.')).toBeVisible();

  await press(page, 'New symptom or illness');
  await world.traffic.fail('ContinueDecisionSupport', errorsOnly('continueDecisionSupport'));
  await answer(page, 'No');
  await expect(page.getByText('Unable to submit your response. Please try again.')).toBeVisible();

  // The server takes the answers, but its response is lost.
  await world.traffic.fail('ContinueDecisionSupport', { isAnswerLost: true, times: 1 });
  await press(page, 'Continue');
  await expect.poll(() => world.decisionSupport.sessions()).toMatchObject([{ step: 'symptoms' }]);
  await press(page, 'Continue');
  await see(page, 'About your symptoms');
  await press(page, 'Back');
  await page.getByRole('radio', { name: 'No', exact: true }).click();

  const held = new Promise<Route>(resolve => page.route(/ContinueDecisionSupport/, resolve));
  await press(page, 'Continue');
  await expect(page.getByRole('radio', { name: 'No' })).toBeDisabled();
  await press(page, 'Back');
  await expect(page.getByText('Finishing…')).toBeVisible();
  await (await held).continue();
  await see(page, FLOW_LIST);
  await expect
    .poll(() => world.decisionSupport.sessions())
    .toMatchObject([{ step: 'symptoms', status: 'abandoned' }]);
  await press(page, 'Back');
  await world.traffic.fail('GetDecisionSupportFlows', { status: 500 });
  await press(page, /Primary or specialty care/);
  await press(page, 'Return to home');
  await expectHome(page);
});

test('both kickouts, the outside page and "Something else?" open', async ({ page, context, world }) => {
  await openFlow(page, 'New symptom or illness');
  await answer(page, 'Yes');
  await see(page, KICKOUT);
  await expect(page.getByRole('link', { name: '480-555-0170' })).toBeVisible();
  await press(page, 'Done');

  await openFlow(page, 'Annual physical');
  await answer(page, 'Yes');
  await expect(page.getByRole('link', { name: '480-555-0150' })).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Close');

  const [outside] = await Promise.all([context.waitForEvent('page'), openFlow(page, 'Physical therapy')]);
  await see(outside, 'Schedule physical therapy');
  await outside.close();

  await press(page, 'Something else?');
  await expect(page.getByRole('button', { name: '480-555-0150' })).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Done');
  await see(page, FLOW_LIST);

  // An unsafe URL counts as no URL.
  const unsafe = {
    __typename: 'DecisionSupportFlow',
    id: 'physical',
    title: 'Unsafe',
    experianUrl: 'javascript:alert(1)',
    useExperianUrl: true,
  };
  await world.traffic.fail('GetDecisionSupportFlows', { body: { data: { decisionSupportFlows: [unsafe] } } });
  await press(page, 'Back');
  await openFlow(page, 'Unsafe');
  await see(page, 'Your annual physical');
  expect(context.pages()).toHaveLength(1);
});
