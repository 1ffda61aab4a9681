import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { laterSlot, openTimes, startInTempe } from './booking';
import { routeSamples } from './routeSamples';
import { openTelehealthAt, storeCard } from './telehealth';
import { attachFile, chooseAddress, field } from './telehealthSteps';
import {
  APP_GRANT,
  expectNoToast,
  openTab,
  press,
  type Steering,
  signOut,
  startSignedIn,
  test,
} from './world';

const { ben, maximiliana } = samplePatients;

interface Change {
  name: string;
  patient: { email: string };
  switches?: Parameters<Steering['analytics']['setSwitches']>[0];
  /** From home to the step that sends the change, with its fields filled in. */
  open: (page: Page, world: Steering) => Promise<unknown>;
  button: string | RegExp;
  /** The request, as the sandbox logs it. */
  request: string;
  /** What somebody who has left reads after a failure. */
  notice: string | RegExp;
  /** What the patient reads after a change that was made, but whose answer was lost. */
  noticeIfLost?: string | RegExp;
  /** The field that then still holds what they typed. */
  keeps?: string;
}

const here = (page: Page) => page.evaluate('app.currentScreen()');
const goBack = (page: Page) => page.evaluate('app.goBack()');
const jump = (page: Page, screen: string, params = {}) =>
  page.evaluate(`app.jump('${screen}', ${JSON.stringify(params)})`);

const pressAll = async (page: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) await page.getByRole('button', { name }).first().click();
};

const visitStep = (
  name: string,
  screen: string,
  request: string,
  fillIn: (page: Page) => unknown,
  keeps?: string,
): Change => ({
  name,
  patient: ben,
  open: async page => {
    await jump(page, screen, routeSamples[screen]);
    await fillIn(page);
  },
  button: screen === 'TelehealthProviderDetail' ? 'Select provider' : 'Continue',
  request: `/telehealth/${request}`,
  notice: 'Your last answer for the video visit couldn’t be saved.',
  keeps,
});

/** In the telehealth vendor's mailbox. */
const secureMessage = (name: string, request: string, open: (page: Page) => Promise<unknown>): Change => ({
  name,
  patient: maximiliana,
  switches: { messaging_enabled: 'legacy' },
  open: async page => {
    await openTab(page, 'Messages');
    await open(page);
    await page.locator('textarea').fill('The fever has gone down.');
  },
  button: 'Send message',
  request: `/telehealth/${request}`,
  notice: /^Your message to Priya Raman was not sent\./,
  noticeIfLost: request === 'sendReply' ? 'Reply sent' : 'Message sent',
});

const changes: Change[] = [
  visitStep('the provider of a video visit', 'TelehealthProviderDetail', 'createVisitContext', () => {}),
  visitStep(
    'its reason',
    'TelehealthReasonForVisit',
    'setReasonForVisit',
    page => field(page, 'Reason').fill('A cough'),
    'Reason',
  ),
  visitStep('allergies', 'TelehealthAllergies', 'updateAllergies', page =>
    page.getByRole('checkbox', { name: 'Aspirin' }).click(),
  ),
  visitStep(
    'a number to call back',
    'TelehealthCallbackNumber',
    'updateCallbackNumber',
    page => field(page, 'Phone number').fill('6025550199'),
    'Phone number',
  ),
  secureMessage('a secure message', 'sendMessage', async page => {
    await pressAll(page, 'Compose message', /Priya Raman/, 'Follow-up Question');
    await field(page, 'Subject').fill('The fever');
  }),
  secureMessage('a reply to one', 'sendReply', page => pressAll(page, /Your visit summary/, 'Reply')),
  {
    name: 'a message to the care team',
    patient: maximiliana,
    open: async page => {
      await openTab(page, 'Messages');
      await pressAll(page, 'New message', /^Message my provider/, /^Theodore/, /^2400 East Camelback Road/);
      await page.locator('textarea:visible').fill('Is this dose right?');
    },
    button: 'Send message',
    request: 'SEND_NEW_MESSAGE',
    notice: /^Your message to Theodore.* failed to send/,
    noticeIfLost: /^Message sent/,
  },
  {
    name: 'a reply to it',
    patient: ben,
    open: async page => {
      await openTab(page, 'Messages');
      await pressAll(page, /Welcome/);
      await page.getByPlaceholder('Type your message...').fill('Thank you');
    },
    button: 'Send',
    request: 'REPLY_TO_MESSAGE',
    notice: /^Your message to Amara.* failed to send/,
    noticeIfLost: /^Message sent/,
  },
  {
    name: 'a refill request',
    patient: maximiliana,
    open: async page => {
      await openTab(page, 'Messages');
      await pressAll(page, 'New message', /^Request a prescription refill/, /^Amara/, /\(s\)/);
    },
    button: 'Submit request',
    request: 'SEND_NEW_MESSAGE',
    notice: /^Your refill request for .* failed to send/,
    noticeIfLost: /^Message sent/,
  },
  {
    name: 'the preferred pharmacy',
    patient: maximiliana,
    open: async page => {
      await openTab(page, 'My health');
      await pressAll(page, 'Medications', /^My pharmacy/, 'Change preferred pharmacy');
      await page.getByPlaceholder('Search pharmacies').fill('saguaro');
      await pressAll(page, /^Saguaro/);
    },
    button: 'Set as preferred pharmacy',
    request: 'SET_DEFAULT_PHARMACY',
    notice: 'Your preferred pharmacy couldn’t be changed. Please try again.',
    noticeIfLost: 'You’ve updated your preferred pharmacy',
  },
  {
    name: 'the cancellation of a visit',
    patient: ben,
    open: page => pressAll(page, /\d:\d\d [ap]m/, 'Cancel visit'),
    button: 'Yes, cancel visit',
    request: 'CANCEL_APPOINTMENT',
    notice: /We couldn't cancel your appointment/,
  },
  {
    name: 'feedback',
    patient: ben,
    open: async page => {
      await jump(page, 'FeedbackStack');
      await page.getByRole('spinbutton', { name: 'Topic' }).click();
      await page.getByRole('radio').first().click();
      await field(page, 'Feedback').fill('I like the bird.');
    },
    button: 'Submit',
    request: 'CreateFeedback',
    notice: 'Your feedback couldn’t be sent. You’ll find it where you wrote it.',
    noticeIfLost: /we can’t tell whether your feedback was sent/,
    keeps: 'Feedback',
  },
  {
    name: 'a new password',
    patient: ben,
    open: async page => {
      await jump(page, 'ConfirmForgotPassword');
      await field(page, 'New password').fill('Rainy.Day.2027');
      await field(page, 'Confirm password').fill('Rainy.Day.2027');
    },
    button: 'Change password',
    request: 'UpdateUserPassword',
    notice: 'Your password couldn’t be changed. Please try again.',
    noticeIfLost: 'Password Updated',
  },
  {
    name: 'the link to a new password',
    patient: ben,
    open: async page => {
      await jump(page, 'ForgotPassword');
      await field(page, 'Email address').fill(ben.email);
    },
    button: 'Send reset link',
    request: 'SendPasswordReset',
    notice: 'The link to reset your password couldn’t be sent. Please try again.',
  },
  {
    name: 'a verified phone number',
    patient: ben,
    open: async page => {
      await jump(page, 'OnboardingSMSVerification');
      await field(page, 'Phone number').fill('6025550111');
    },
    button: 'Continue',
    request: 'SendVerification',
    notice: 'Your phone number couldn’t be verified. Please try again.',
    keeps: 'Phone number',
  },
];

const refusalOf = (request: string) =>
  request.startsWith('/telehealth')
    ? { body: { error: { code: 'REFUSED', message: 'Down' } } }
    : { error: { message: 'Down' } };

for (const { name, patient, switches, open, button, request, notice, noticeIfLost, keeps } of changes) {
  test(`${name}: pressed twice, left, covered, failed after leaving, and another patient signs in`, async ({
    page,
    world,
    expectProblem,
  }) => {
    test.slow();
    expectProblem(/status of 504/);
    if (switches) await world.analytics.setSwitches(switches);
    const openStep = async () => {
      await openTelehealthAt(page, world, patient, 'Dashboard');
      await open(page, world);
    };
    const pressWhileSilent = async (failure = {}) => {
      const before = await world.traffic.requests(request);
      await world.traffic.fail(request, { silent: true, ...failure });
      await press(page, button);
      await expect.poll(() => world.traffic.requests(request)).toHaveLength(before.length + 1);
    };

    await openStep();
    const step = String(await here(page));
    await pressWhileSilent();
    await page.getByRole('button', { name: button, exact: true }).dispatchEvent('click');
    await goBack(page);
    await expect(page.getByText('Finishing…')).toBeVisible();
    await world.traffic.repair();
    await expect.poll(() => here(page)).not.toBe(step);
    const screenBehind = await here(page);
    expect(await world.traffic.requests(request)).toHaveLength(1);

    // Whoever follows a link meanwhile finds the step as it was. Nothing else opens.
    await openStep();
    await pressWhileSilent();
    await jump(page, 'TelehealthInsurancePolicy');
    await world.traffic.repair();
    await page.waitForTimeout(500);
    expect(await here(page)).toBe('TelehealthInsurancePolicy');
    await goBack(page);
    expect(await here(page)).toBe(step);

    await openStep();
    const typed = keeps && (await field(page, keeps).inputValue());
    await pressWhileSilent(refusalOf(request));
    await goBack(page);
    await world.traffic.repair();
    await expect(page.getByText(notice)).toBeVisible();
    expect(await here(page)).toBe(screenBehind);
    if (keeps && typed) {
      await jump(page, step);
      await expect(field(page, keeps)).toHaveValue(typed);
    }

    if (noticeIfLost) {
      await openStep();
      await world.traffic.fail(request, { isAnswerLost: true, times: 1 });
      await press(page, button);
      await expect(page.getByText(noticeIfLost).last()).toBeVisible();
    }

    await openStep();
    await pressWhileSilent(refusalOf(request));
    const { email } = patient === ben ? maximiliana : ben;
    const { access_token, refresh_token } = await world.identity.issueTokens(email, APP_GRANT);
    await page.evaluate(`app.signIn('${access_token}', '${refresh_token}')`);
    await expect.poll(() => here(page)).toBe('Dashboard');
    await world.traffic.repair();
    await page.waitForTimeout(500);
    await expectNoToast(page, notice);
    expect(await here(page)).toBe('Dashboard');
  });
}

test('who returns before a change fails finds what they typed, and the files that weren’t sent', async ({
  page,
  world,
}) => {
  const leaveAndReturn = async (request: string, button: string, openAgain: () => Promise<unknown>) => {
    const step = await here(page);
    await world.traffic.fail(request, { silent: true, times: 1, ...refusalOf(request) });
    await press(page, button);
    await goBack(page);
    await expect.poll(() => here(page), { timeout: 10_000 }).not.toBe(step);
    await openAgain();
    await expect.poll(() => here(page)).toBe(step);
    await world.traffic.repair();
  };
  await openTelehealthAt(page, world, ben, 'TelehealthAttachments');
  for (const name of ['arm.pdf', 'leg.pdf']) await attachFile(page, name);
  await leaveAndReturn('/telehealth/uploadAttachment', 'Continue', () => jump(page, 'TelehealthAttachments'));
  await expect(field(page, 'arm.pdf')).toBeVisible();
  await expect(field(page, 'leg.pdf')).toHaveCount(0);

  await jump(page, 'Dashboard');
  await openTab(page, 'Messages');
  const openThread = () => pressAll(page, /Welcome/);
  await openThread();
  const reply = page.getByPlaceholder('Type your message...');
  await reply.fill('Thank you');
  await leaveAndReturn('REPLY_TO_MESSAGE', 'Send', openThread);
  await expect(reply).toHaveValue('Thank you');

  await reply.fill('');
  await press(page, 'Back');
  await pressAll(page, 'New message', /^Request a prescription refill/, /^Amara/);
  const openRefill = () => pressAll(page, /\(s\)/);
  await openRefill();
  await page.getByRole('switch').click();
  await leaveAndReturn('SEND_NEW_MESSAGE', 'Submit request', openRefill);
  await expect(page.getByRole('switch')).toBeChecked();
});

test('no prescription goes to a pharmacy that the patient has turned down', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 504/);
  const pharmacyOf = async () => (await world.telehealth.held(maximiliana.email)).pharmacy?.name;
  const onFile = await pharmacyOf();
  await openTelehealthAt(page, world, maximiliana, 'Dashboard');
  await chooseAddress(page, 'Tempe', /^Tempe/);
  await expect.poll(() => here(page)).toBe('Dashboard');
  const chooseAndGoBack = async (choice = {}, readFailure = {}) => {
    await press(page, 'Another pharmacy');
    await world.traffic.fail('/telehealth/getConsumerPharmacy', readFailure);
    await world.traffic.fail('/telehealth/updatePharmacy', { silent: true, ...choice });
    await press(page, /Northstar Drugs 85281/);
    await goBack(page);
    await world.traffic.repair();
  };
  await jump(page, 'TelehealthPharmacy');
  await chooseAndGoBack({ isAnswerLost: true, times: 1 });
  await page.getByRole('button', { name: /^Copper State Pharmacy/ }).click();
  await expect.poll(() => here(page)).toBe('TelehealthCallbackNumber');
  await expect.poll(() => world.traffic.requests('/telehealth/updatePharmacy')).toHaveLength(2);
  expect(await pharmacyOf()).toBe(onFile);

  await goBack(page);
  await chooseAndGoBack({}, refusalOf('/telehealth/getConsumerPharmacy'));
  await expect(page.getByText(/^Northstar Drugs 85281 is still your pharmacy/)).toBeVisible();
  await expect(page.getByRole('button', { name: /^Northstar Drugs 85281/ })).toBeVisible();
});

test('a visit goes on whose patient follows a notification while it starts', async ({ page, world }) => {
  await storeCard(world, ben);
  await openTelehealthAt(page, world, ben, 'TelehealthVisitCost');
  await page.getByRole('checkbox', { name: /^I (certify|acknowledge and agree)/ }).click();
  await world.traffic.fail('/telehealth/joinWaitingRoom', { silent: true });
  await press(page, 'Start visit');
  await jump(page, 'Messages');
  await world.traffic.repair();
  await expect(page.getByTitle('Video visit')).toBeVisible();
  expect(await world.traffic.requests('/telehealth/cancelVisit')).toEqual([]);
});

test('a visit whose patient leaves while it starts is cancelled, or offered for rejoining', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 504/);
  await storeCard(world, ben);
  const startAndExit = async (failure = {}) => {
    await openTelehealthAt(page, world, ben, 'TelehealthVisitCost');
    await page.getByRole('checkbox', { name: /^I (certify|acknowledge and agree)/ }).click();
    await world.traffic.fail('/telehealth/joinWaitingRoom', { delay: 5000, times: 1, ...failure });
    await press(page, 'Start visit');
    await press(page, 'Close');
    await press(page, 'Yes, exit');
    await expect.poll(() => here(page)).toBe('Dashboard');
  };
  await startAndExit({ isAnswerLost: true });
  await expect.poll(() => world.traffic.requests('/telehealth/cancelVisit')).toHaveLength(1);
  expect((await world.telehealth.held(ben.email)).openVisit).toBeUndefined();
  await expect(page.getByTitle('Video visit')).toHaveCount(0);

  await world.traffic.fail('/telehealth/cancelVisit', { ...refusalOf('/telehealth/cancelVisit'), times: 1 });
  // At first it can't be told whether the visit is open.
  const silence = { ...refusalOf('/telehealth/findActiveVisit'), times: 3 };
  await world.traffic.fail('/telehealth/findActiveVisit', silence);
  await startAndExit();
  await expect(
    page.getByText('We couldn’t cancel the visit that was starting. It may still be open.'),
  ).toBeVisible();
  await expect.poll(() => here(page), { timeout: 15_000 }).toBe('TelehealthRejoinActiveVisit');
  // It would cover both.
  await expect(page.getByTitle('Video visit')).toHaveCount(0);
});

test('a sign-out waits until the visit that the patient has turned down is cancelled', async ({
  page,
  world,
}) => {
  await storeCard(world, ben);
  await openTelehealthAt(page, world, ben, 'TelehealthVisitCost');
  await page.getByRole('checkbox', { name: /^I (certify|acknowledge and agree)/ }).click();
  await world.traffic.fail('/telehealth/joinWaitingRoom', { silent: true });
  await press(page, 'Start visit');
  await press(page, 'Close');
  await press(page, 'Yes, exit');
  await signOut(page);
  await world.traffic.repair();
  await expect(page.getByText('Sign in to your account')).toBeVisible();
  expect((await world.telehealth.held(ben.email)).openVisit).toBeUndefined();
});

test('who goes back while they rejoin a visit is at home, and the visit stays open', async ({
  page,
  world,
}) => {
  await world.telehealth.leaveVisitOpen(ben.email, 'waitingRoom');
  await startSignedIn(page, ben, 'dev/app');
  await world.traffic.fail('/telehealth/joinWaitingRoom', { silent: true });
  const hasJoined = page.waitForResponse('**/telehealth/joinWaitingRoom');
  await press(page, 'Rejoin visit');
  await goBack(page);
  await expect.poll(() => here(page)).toBe('Dashboard');
  await world.traffic.repair();
  await hasJoined;
  await page.waitForTimeout(500);
  await expect(page.getByTitle('Video visit')).toHaveCount(0);
  expect(await world.traffic.requests('/telehealth/cancelVisit')).toEqual([]);
  expect((await world.telehealth.held(ben.email)).openVisit).toBeDefined();
});

test('who goes back while a visit is being booked isn’t offered to book it again', async ({
  page,
  world,
}) => {
  test.slow();
  await world.visits.clear(ben.email);
  await startInTempe(page, ben);
  await openTimes(page);

  // A link opens another screen. Whoever returns from it is where they were, and can press the same time again.
  await world.traffic.fail('createReservation', { silent: true });
  await laterSlot(page).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await jump(page, 'FaqStack');
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await world.traffic.repair();
  const coveredTimes = page.getByRole('button', { name: /^\d+:\d\d [AP]M$/, includeHidden: true });
  await expect(coveredTimes.first()).toBeEnabled();
  await goBack(page);
  await laterSlot(page).click();

  await field(page, 'Reason').fill('A cough');
  await press(page, 'Continue');
  await world.traffic.fail('bookAppointment', { silent: true });
  await press(page, 'Schedule this appointment');
  await press(page, 'Back');
  await world.traffic.repair();
  await expect(page.getByText('Your appointment is confirmed')).toBeVisible();
  await expect.poll(() => here(page)).toBe('Dashboard');
  expect(await world.visits.all(ben.email)).toHaveLength(1);

  // Whoever returns from a link to the last step has the same button, for a visit that is booked already.
  await openTimes(page);
  await laterSlot(page).click();
  await field(page, 'Reason').fill('A cough');
  await press(page, 'Continue');
  await world.traffic.fail('bookAppointment', { silent: true });
  await press(page, 'Schedule this appointment');
  await jump(page, 'FaqStack');
  await world.traffic.repair();
  await expect(page.getByText('Your appointment is confirmed')).toBeVisible();
  await goBack(page);
  await press(page, 'Schedule this appointment');
  await expect.poll(() => here(page)).toBe('BookingConfirmed');
  expect(await world.visits.all(ben.email)).toHaveLength(2);
});
