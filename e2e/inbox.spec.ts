import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { pressForFile } from './downloads';
import { openFeature } from './packageHost';
import { callsOf, refuse } from './telehealth';
import { expectAccessible, openTab, press, setVisibility, startSignedIn, test } from './world';

const { ben, maximiliana } = samplePatients;

const rows = (page: Page) => page.getByTestId('messages-list').getByRole('button');
const row = (page: Page, name: RegExp) => page.getByTestId('messages-list').getByRole('button', { name });
const tabDot = (page: Page) => page.getByTestId('unread-dot');
const replyBox = (page: Page) => page.getByRole('textbox', { name: 'Type your message...' });

const openInbox = async (page: Page, patient: { email: string }) => {
  await startSignedIn(page, patient);
  await openTab(page, 'Messages');
};

test('both kinds of rows show, and a long thread opens at its newest entry and is marked as read', async ({
  page,
}) => {
  await openInbox(page, maximiliana);
  await expect(row(page, /Oriole/).first()).toBeVisible();
  await expect(row(page, /^Unread.*Your blood pressure log/)).toBeVisible();
  await expectAccessible(page);

  await row(page, /Your blood pressure log/).click();
  await expect(page.getByTestId('thread-entry').last()).toContainText('These numbers are at your goal');
  await expect(page.getByTestId('thread-entry').last()).toBeInViewport();
  await expect(page.getByRole('tablist')).toBeHidden();
  await expectAccessible(page);
  await press(page, 'Back');
  await expect(row(page, /^Theodore.*Your blood pressure log/)).toBeVisible();

  const title = page.getByRole('heading', { name: 'Messages' }).locator('..');
  await page.getByTestId('messages-list').evaluate(list => list.scrollBy(0, 100));
  await expect(title).toHaveCSS('opacity', '0');
  const answer = page.waitForResponse(response => /MESSAGES/.test(response.request().postData() ?? ''));
  await press(page, 'Refresh');
  await answer;
  // The list keeps its place.
  await expect(row(page, /^Theodore.*Your blood pressure log/)).toBeVisible();
  await expect(title).toHaveCSS('opacity', '0');
});

test('the tab’s dot clears with the last unread message, but stays if marking it read fails', async ({
  page,
  world,
}) => {
  await world.messages.write(ben.email, 'Your next visit', 'Please come early.');
  await world.telehealth.deliverMessage(ben.email);
  await world.traffic.fail('MARK_MESSAGE_AS_READ', {
    body: { data: { messaging: { markRead: { success: false } } } },
    times: 1,
  });
  await openInbox(page, ben);
  for (const [subject, shown] of [
    [/^Unread.*Your next visit/, 'Please come early.'],
    [/^Unread.*How are you today/, 'whether the fever has gone down'],
    [/^Unread.*Your next visit/, 'Please come early.'],
  ] as const) {
    await expect(tabDot(page)).toBeVisible();
    await row(page, subject).click();
    await expect(page.getByTestId('thread-entry')).toContainText(shown);
    await press(page, 'Back');
  }
  await expect(row(page, /^Unread/)).toHaveCount(0);
  await expect(tabDot(page)).toBeHidden();
});

test('a failed reply keeps its text; a sent one is last in its thread and first in the inbox', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 504/);
  await world.messages.write(ben.email, 'Your next visit', 'Please come early.');
  await openInbox(page, ben);
  await row(page, /Welcome/).click();
  await replyBox(page).fill('x'.repeat(3501));
  await expect(page.getByText('1 character over')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Send' })).toBeDisabled();

  await replyBox(page).fill('Thank you');
  await world.traffic.fail('REPLY_TO_MESSAGE', {
    body: { data: { messaging: { replyToMessage: { success: false } } } },
  });
  await press(page, 'Send');
  await expect(page.getByText('Message failed to send, please try again')).toBeVisible();
  for (const operation of ['REPLY_TO_MESSAGE', 'MESSAGE_THREAD_BY_ID'])
    await world.traffic.fail(operation, { status: 504, times: 3 });
  await press(page, 'Send');
  await press(page, 'Send');
  await expect(page.getByRole('heading', { name: 'Message failed to send' })).toBeVisible();
  await press(page, 'Okay');
  await press(page, 'Back');
  await press(page.getByRole('alertdialog', { name: 'Discard message?' }), 'Cancel');
  await expect(replyBox(page)).toHaveValue('Thank you');

  // The reply arrives, but its answer doesn't.
  await world.traffic.fail('REPLY_TO_MESSAGE', { isAnswerLost: true, times: 1 });
  await press(page, 'Send');
  await expect(page.getByTestId('thread-entry').last()).toContainText(/You.*Thank you/);
  await expect(replyBox(page)).toHaveValue('');
  await press(page, 'Back');
  await expect(rows(page).first()).toContainText(/Welcome.*Thank you/);
  expect(await world.traffic.requests('MESSAGES')).toHaveLength(1);
  const [thread] = await world.messages.all(ben.email);
  expect(thread.entries.map(({ from }) => from)).toEqual(['careTeam', 'patient']);
});

test('a reply shows at once, also while its thread and the inbox load again', async ({ page, world }) => {
  await openInbox(page, ben);
  await row(page, /Welcome/).click();
  await expect(page.getByTestId('thread-entry')).toHaveCount(1);
  for (const query of ['MESSAGES', 'MESSAGE_THREAD_BY_ID']) await world.traffic.fail(query, { silent: true });
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
  await expect.poll(() => world.traffic.requests('MESSAGE_THREAD_BY_ID')).toHaveLength(2);
  await replyBox(page).fill('Thank you');
  await press(page, 'Send');
  await expect(page.getByTestId('thread-entry').last()).toContainText('Thank you');
  await press(page, 'Back');
  await expect(rows(page).first()).toContainText('Thank you');
  await world.traffic.repair();
});

test('a question under a result replaces that row alone, though another result has its id', async ({
  page,
  world,
}) => {
  const results = (await world.messages.all(maximiliana.email)).filter(({ documentType }) => documentType);
  const imaging = results.find(({ documentType }) => documentType === 'IMAGING_RESULT')!;
  const lab = results.find(
    ({ documentType, documentId }) => documentType === 'LAB_RESULT' && documentId === imaging.documentId,
  )!;
  await openFeature(page, 'Messaging');
  await rows(page).filter({ hasText: imaging.subject }).click();
  await replyBox(page).fill('Is all well?');
  await press(page, 'Send');
  await expect(page.getByText(/^Message sent/)).toBeVisible();
  await press(page, 'Back');

  await expect(rows(page).filter({ hasText: imaging.subject })).toHaveText([/Is all well/]);
  // The developer host lists the events: coming back doesn't record a second view.
  await expect(page.getByText('sharedMessaging.viewInbox')).toHaveCount(1);
  await expect(row(page, /^Unread/).filter({ hasText: lab.subject })).toHaveCount(1);
  expect((await world.messages.all(maximiliana.email)).at(-1)?.about).toEqual({
    documentId: imaging.documentId,
    documentType: 'IMAGING_RESULT',
  });
});

test('a vendor message shows without its header lines, runs nothing, and opens its attachment', async ({
  page,
  world,
}) => {
  const file = { mimeType: 'application/pdf', base64Data: 'JVBERi0xLjQK' };
  await world.telehealth.deliverMessage(ben.email, {
    subject: '',
    messageBody:
      '<b>From:</b> Front desk<br>Rest &amp; <b>fluids</b><img src="https://tracker.example/a.png" onerror="alert(1)"><script>alert(2)</script>',
    attachments: [
      { ...file, name: 'Care plan.pdf' },
      { ...file, name: 'Broken.pdf', base64Data: '%%%' },
    ],
  });
  await openInbox(page, ben);
  await row(page, /Rest & fluids/).click();
  await expect(page.getByTestId('thread-entry')).toContainText(/Priya Raman.*[AP]MRest & fluids$/);
  expect((await pressForFile(page, 'Care plan.pdf')).name).toBe('Care plan.pdf');
  await press(page, 'Broken.pdf');
  await expect(page.getByText('Error opening attachment, please try again later')).toBeVisible();
});

test('a vendor message that the tab’s dot announces shows in an inbox that was open before', async ({
  page,
  world,
}) => {
  await openInbox(page, ben);
  await expect(rows(page)).toHaveText([/Welcome/]);
  await world.telehealth.deliverMessage(ben.email);
  await expect(tabDot(page)).toBeVisible({ timeout: 15_000 });
  await expect(rows(page)).toHaveText([/How are you today/, /Welcome/]);
});

test('a failed service layer shows the error panel until "Refresh"; a failed vendor leaves the other rows', async ({
  page,
  world,
}) => {
  await world.traffic.fail('MESSAGES', { error: { message: 'Down' } });
  await refuse(world, 'getInboxFolder');
  await openInbox(page, ben);
  await expect(page.getByRole('heading', { name: 'Something went wrong...' })).toBeVisible();
  // Even if the vendor never answers, a failure shows.
  await world.traffic.fail('/telehealth/getInboxFolder', { silent: true });
  await world.traffic.fail('MESSAGES', { delay: 1000, error: { message: 'Down' } });
  await press(page, 'Refresh');
  await expect(page.getByTestId('messages-loading')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Something went wrong...' })).toBeVisible();
  await world.traffic.fail('MESSAGES', { delay: 1000 });
  await press(page, 'Refresh');
  await expect(page.getByTestId('messages-loading')).toBeVisible();
  await expect(rows(page)).toHaveText([/Welcome/]);
});

test('"Refresh" brings the vendor’s messages after its sign-in has given up', async ({ page, world }) => {
  await world.telehealth.deliverMessage(ben.email);
  await refuse(world, 'loginWithToken');
  await openInbox(page, ben);
  await expect.poll(() => callsOf(world, 'loginWithToken'), { timeout: 15_000 }).toHaveLength(6);
  await world.traffic.repair();
  await press(page, 'Refresh');
  await expect(rows(page)).toHaveText([/How are you today/, /Welcome/]);
});

test('offline, what has loaded stays, and says until the return that newer messages may be missing', async ({
  page,
  context,
  expectProblem,
}) => {
  expectProblem(/Failed to load resource/);
  const notice = page.getByText('Some messages could not be loaded.').filter({ visible: true });
  await openInbox(page, maximiliana);
  await row(page, /Your blood pressure log/).click();
  await expect(page.getByTestId('thread-entry').last()).toContainText('These numbers are at your goal');
  await press(page, 'Back');

  await context.setOffline(true);
  await press(page, 'Refresh');
  await expect(notice).toBeVisible();
  await expect(row(page, /Oriole.*Your visit summary/)).toBeVisible();
  await row(page, /Your blood pressure log/).click();
  await expect(page.getByTestId('thread-entry').last()).toContainText('These numbers are at your goal');
  await expect(notice).toBeInViewport();

  await context.setOffline(false);
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
  await expect(notice).toHaveCount(0);
});

test('a list of a thousand threads keeps scrolling', async ({ page, world }) => {
  await world.messages.addThreads(ben.email, 999);
  await openInbox(page, ben);
  await rows(page).first().hover();
  for (let flick = 0; flick < 10; flick++) {
    await page.mouse.wheel(0, 700);
    await expect
      .poll(() =>
        page.evaluate(() => document.elementFromPoint(200, 500)?.closest('[role=button]')?.textContent),
      )
      .toBeTruthy();
  }
  expect(await rows(page).count()).toBeLessThan(300);
});

test('an urgent-care-only patient gets a number to call', async ({ page, world }) => {
  const patient = await world.patients.add({ firstName: 'Olive', lastName: 'Marsh' });
  await world.attribution.change(patient.email, { brands: ['ORIOLE'] });
  await openInbox(page, patient);
  await expect(
    page.getByRole('heading', { name: 'Messaging is not available for Oriole providers' }),
  ).toBeVisible();
  await expect(page.getByRole('button', { name: '(602) 555-0181' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'New message' })).toBeDisabled();

  await world.telehealth.deliverMessage(patient.email);
  await press(page, 'Refresh');
  await press(page, 'New message');
  await expect(page.getByRole('button', { name: 'Done' })).toBeVisible();
});
