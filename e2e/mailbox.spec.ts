import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { callsOf, openTelehealthAt, refuse } from './telehealth';
import { expectAccessible, expectHome, openTab, press, signIn, signOut, startSignedIn, test } from './world';

const { ben, maximiliana } = samplePatients;

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const rows = (page: Page) => button(page, /^[^,]+, (\d+:\d\d [AP]M|Yesterday|\w+ \d+, \d{4}), /);
const bodyField = (page: Page) => page.locator('textarea');

const openMailbox = async (page: Page, patient: { email: string } = maximiliana) => {
  await startSignedIn(page, patient);
  await openTab(page, 'Messages');
};

const scrollTo = (page: Page, text: string) =>
  expect(async () => {
    await rows(page).last().scrollIntoViewIfNeeded();
    await expect(page.getByText(text, { exact: true })).toBeVisible({ timeout: 500 });
  }).toPass();

test.beforeEach(({ world }) => world.analytics.setSwitches({ messaging_enabled: 'legacy' }));

test('the inbox loads in pages, and a message is read with its attachments', async ({ page, world }) => {
  await world.traffic.fail('/loginWithToken', { delay: 1500, times: 2 });
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: 48 } });
  await openMailbox(page);
  await expect(rows(page)).toHaveCount(10);
  // The design gives an inactive tab a colour of too little contrast.
  await expectAccessible(page, { except: 'color-contrast' });
  await scrollTo(page, 'Check-in 1');
  await expect(button(page, 'Message Priya Raman')).toBeVisible();
  expect(await callsOf(world, 'getInboxFolder')).toEqual([
    [0, 10],
    [10, 10],
    [20, 10],
  ]);
  // The tab bar includes the bottom inset, so the list doesn't add it again.
  const listEnd = await button(page, 'Message Priya Raman').evaluate(contact => {
    contact.scrollIntoView({ block: 'start' });
    return contact.getBoundingClientRect().bottom;
  });
  const tabBar = await page.getByRole('tablist').last().boundingBox();
  expect(tabBar!.y - listEnd).toBeLessThan(48);

  await press(page, 'Refresh');
  const summary = button(page, 'Your visit summary');
  await expect(summary).toContainText("Here's what we agreed on: Rest & fluids");
  await expect(summary.getByTestId('filled-mail')).toBeVisible();
  await summary.click();
  await expect(page.getByText('A saline rinse twice a day', { exact: true })).toBeVisible();
  await expect(page.getByText('Oriole Aftercare: 602-555-0130')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Care plan.pdf');
  await expect(heading(page, 'Care plan')).toHaveText('Care plan');

  await page.reload();
  await openTab(page, 'Messages');
  await expect(summary.getByTestId('open-mail')).toBeVisible();
  await press(page, /How to use your inhaler/);
  const [download] = await Promise.all([page.waitForEvent('download'), press(page, 'Inhaler.png')]);
  expect(download.suggestedFilename()).toBe('Inhaler.png');
});

test('an untrusted message runs nothing, loads nothing, and is quoted as text', async ({ page, world }) => {
  const requested: string[] = [];
  page.on('request', request => requested.push(request.url()));
  await world.telehealth.deliverMessage(ben.email, {
    senderName: 'Dr. <i>Who</i>',
    subject: '<a href="https://outside.example">Urgent</a>',
    messageBody:
      '<p>Hello</p><script>document.title = "ran"</script><img src="https://outside.example/seen.png">',
  });
  await openMailbox(page, ben);
  await rows(page).click();
  await press(page, 'Reply');
  await expect(page.getByText('From: Dr. <i>Who</i>')).toBeVisible();
  await expect(page.getByText('Subject: <a href="https://outside.example">Urgent</a>')).toBeVisible();
  expect(await page.title()).not.toBe('ran');
  expect(requested.filter(address => address.includes('outside.example'))).toEqual([]);
});

test('a new message survives a step back and a refusal, and then appears under "Sent"', async ({
  page,
  world,
}) => {
  await openMailbox(page);
  await press(page, 'Compose message');
  await press(page, 'Priya Raman');
  await expect(button(page, 'Follow-up Question')).toBeVisible();
  await expect(button(page, /Schedule Appointment|Referral Request/)).toHaveCount(0);
  await press(page, 'Follow-up Question');
  await page.getByRole('textbox', { name: 'Subject' }).fill('A rash');
  await expect(button(page, 'Send message')).toBeDisabled();
  await bodyField(page).fill('It is <2 cm wide.\nSee the photo.');
  await page.getByRole('checkbox').click();
  await press(page, 'Attach a file');
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByText('Choose a file').click(),
  ]);
  await chooser.setFiles({ name: 'My arm.png', mimeType: 'image/png', buffer: Buffer.from('a picture') });
  await expect(page.getByRole('textbox', { name: 'Attachment' })).toHaveValue('My arm.png');
  await expectAccessible(page);

  await press(page, 'Back');
  await press(page, 'Prescription Question');
  await expect(bodyField(page)).toHaveValue('It is <2 cm wide.\nSee the photo.');
  await refuse(world, 'sendMessage', { message: 'The mailbox is full.', times: 1 });
  await press(page, 'Send message');
  await expect(page.getByText('The mailbox is full.')).toBeVisible();
  await press(page, 'Send message');
  // Well before it would go by itself.
  await expect(page.getByText('The mailbox is full.')).toBeHidden({ timeout: 1000 });
  await expect(page.getByText('Message sent')).toBeVisible();

  await press(page, 'Sent');
  await press(page, /Priya Raman, .*A rash/);
  await expect(button(page, 'My arm.png')).toBeVisible();
  await expect(button(page, /reply/i)).toHaveCount(0);
  expect((await world.telehealth.held(maximiliana.email)).sent).toMatchObject([
    {
      topic: 'Prescription Question',
      includesHealthSummary: true,
      messageBody: 'It is &lt;2 cm wide.<br>See the photo.',
      attachments: [{ name: 'My arm.png', mimeType: 'image/png', base64Data: btoa('a picture') }],
    },
    { subject: 'Question about my prescription' },
  ]);
});

test('a reply quotes the message and ends on a mailbox with a way back, also if its response is lost', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 504/);
  await openMailbox(page);
  await press(page, /Your receipt/);
  await expect(button(page, 'Cannot reply to this message')).toBeDisabled();
  await press(page, 'Back');

  await press(page, /Your visit summary/);
  await press(page, 'Reply');
  await expect(page.getByRole('textbox', { name: 'Subject' })).toHaveValue('RE: Your visit summary');
  await expect(bodyField(page)).toHaveValue('');
  await bodyField(page).fill('Thank you');
  await world.traffic.fail('/sendReply', { isAnswerLost: true, times: 1 });
  await press(page, 'Send message');
  await expect(page.getByText('Reply sent')).toBeVisible();
  await expect(rows(page)).toHaveCount(10);
  await press(page, 'Back');
  await openTab(page, 'Home');
  await expectHome(page);

  const { sent, inbox } = await world.telehealth.held(maximiliana.email);
  expect(sent.filter(({ replyTo }) => replyTo)).toHaveLength(1);
  expect(sent[0].replyTo).toBe(inbox[0].hash);
  expect(sent[0].messageBody).toMatch(/^Thank you<br><br><b>From:<\/b> Priya Raman.*saline rinse/s);
});

test('a reply that fails after the patient has left is there when they answer again, also after another one', async ({
  page,
  world,
}) => {
  test.slow();
  const notice = page.getByText(/^Your message to Priya Raman was not sent/);
  const sendAndLeave = async () => {
    const body = { error: { code: 'REFUSED', message: 'Down' } };
    await world.traffic.fail('/sendReply', { silent: true, times: 1, body });
    await press(page, 'Send message');
    await press(page, 'Close');
  };
  await openMailbox(page);
  await press(page, /Your visit summary/);
  await press(page, 'Reply');
  await bodyField(page).fill('Thank you');
  await sendAndLeave();
  await world.traffic.repair();
  await expect(notice).toBeVisible();
  await press(page, 'Reply');
  await expect(bodyField(page)).toHaveValue('Thank you');

  await sendAndLeave();
  await press(page, 'Reply');
  await bodyField(page).fill('It still hurts');
  await expect(notice).toBeHidden();
  await world.traffic.repair();
  await expect(notice).toBeVisible();
  await press(page, 'Send message');
  await expect(page.getByText('Reply sent')).toBeVisible({ timeout: 10_000 });
  await press(page, /Your visit summary/);
  await press(page, 'Reply');
  await expect(bodyField(page)).toHaveValue('Thank you');
});

test('a message that is still being sent leaves the composer free for another one', async ({
  page,
  world,
}) => {
  await openMailbox(page);
  for (const step of ['Compose message', 'Priya Raman', 'Other']) await press(page, step);
  await page.getByRole('textbox', { name: 'Subject' }).fill('The fever');
  await bodyField(page).fill('It has gone.');
  await world.traffic.fail('/sendMessage', { silent: true });
  await press(page, 'Send message');
  await press(page, 'Back');
  await press(page, 'Other');
  await expect(bodyField(page)).toHaveValue('');
  await bodyField(page).fill('But a rash came.');
  await world.traffic.repair();
  await expect(page.getByText('Message sent')).toBeVisible();
  await expect(bodyField(page)).toHaveValue('But a rash came.');

  for (const step of ['Back', 'Back', 'Close', 'Compose message', 'Priya Raman', 'Other'])
    await press(page, step);
  await expect(bodyField(page)).toHaveValue('');
});

test('a reply that arrives after a notification has led away leaves the next one as it is', async ({
  page,
  world,
}) => {
  await openTelehealthAt(page, world, maximiliana, 'Dashboard');
  await openTab(page, 'Messages');
  await press(page, /Your visit summary/);
  await press(page, 'Reply');
  await bodyField(page).fill('Thank you');
  await world.traffic.fail('/sendReply', { silent: true });
  await press(page, 'Send message');
  await page.evaluate(`app.jump('FaqStack')`);
  await expect.poll(() => page.evaluate('app.currentScreen()')).toBe('FaqHome');
  await page.evaluate(`app.jump('Dashboard')`);
  await openTab(page, 'Messages');
  await press(page, 'Reply');
  await bodyField(page).fill('It still hurts');
  await world.traffic.repair();
  await expect(page.getByText('Reply sent')).toBeVisible();
  await expect(bodyField(page)).toHaveValue('It still hurts');
});

test('a message is deleted, also if the response is lost, and the late details of another one change nothing', async ({
  page,
  world,
  expectProblem,
}) => {
  expectProblem(/status of 504/);
  await openMailbox(page);
  await world.traffic.fail('/getInboxMessageDetails', { silent: true, times: 1 });
  await press(page, /Your visit summary/);
  await press(page, 'Back');
  await press(page, /Your receipt/);
  await expect(heading(page, 'Your receipt')).toBeVisible();
  await Promise.all([page.waitForResponse('**/getInboxMessageDetails'), world.traffic.repair()]);

  await refuse(world, 'deleteInboxMessage', { message: 'It can’t be deleted now.', times: 1 });
  await press(page, 'Delete message');
  await press(page, 'Yes, delete it');
  await expect(page.getByText('It can’t be deleted now.')).toBeVisible();
  await expect(page.getByText('We charged $79.00').last()).toBeVisible();
  await world.traffic.fail('/deleteInboxMessage', { isAnswerLost: true, times: 1 });
  await refuse(world, 'getInboxFolder', { times: 1 });
  await press(page, 'Yes, delete it');
  await expect(page.getByText(/^The connection was lost/)).toBeVisible();
  await press(page, 'Yes, delete it');
  await expect(page.getByText('Message deleted')).toBeVisible();
  await expect(button(page, 'Your visit summary')).toBeVisible();
  await expect(button(page, 'Your receipt')).toHaveCount(0);
});

test('a folder, contacts and topics that failed are tried again', async ({ page, world }) => {
  await refuse(world, 'getInboxFolder', { message: 'The mailbox is closed.' });
  await refuse(world, 'getContacts');
  await openMailbox(page);
  await expect(page.getByText('The mailbox is closed.')).toBeVisible();
  await press(page, 'Compose message');
  await expect(page.getByText('Providers could not be loaded')).toBeVisible();
  await world.traffic.repair();
  await refuse(world, 'getTopics', { times: 1 });
  await press(page, 'Try again');
  await press(page, 'Priya Raman');
  await expect(page.getByText('Topics could not be loaded.')).toBeVisible();
  await press(page, 'Try again');
  await expect(button(page, 'Other')).toBeVisible();

  await refuse(world, 'getInboxFolder', { times: 1 });
  await press(page, 'Back');
  await press(page, 'Close');
  await expect(page.getByText('The request was refused.')).toBeVisible();
  await world.telehealth.lapseSignIn(maximiliana.email);
  await press(page, 'Try again');
  await expect(rows(page)).toHaveCount(10);
});

test('"Try again" also signs in again when the vendor was unreachable at launch', async ({ page, world }) => {
  await refuse(world, 'loginWithToken');
  await openMailbox(page);
  await expect(button(page, 'Try again')).toBeVisible({ timeout: 15_000 });
  await world.traffic.repair();
  await press(page, 'Try again');
  await expect(rows(page)).toHaveCount(10);
});

test('a guest is invited to sign in, and the next patient sees none of the previous one’s messages', async ({
  page,
}) => {
  await openMailbox(page);
  await press(page, /Your visit summary/);
  await expect(heading(page, 'Your visit summary')).toBeVisible();
  await signOut(page);
  await openTab(page, 'Messages');
  await expect(button(page, /Sign in/)).toBeVisible();
  await expect(button(page, 'Compose message')).toHaveCount(0);

  await signIn(page, ben);
  await openTab(page, 'Messages');
  await expect(heading(page, 'No messages yet')).toBeVisible();
  await expect(page.getByText('Your visit summary')).toHaveCount(0);
  await press(page, 'Compose message');
  await expect(page.getByText('No providers available')).toBeVisible();
});

test.describe('on an evening in New York', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('a row is dated in the device’s time zone', async ({ page, world }) => {
    const today = new Date().toISOString().slice(0, 10);
    const at = (hours: number) => new Date(Date.parse(today) + hours * 3_600_000);
    // At 02:00 UTC it is still the day before there.
    await page.clock.install({ time: at(2) });
    for (const hours of [-10, -22, -46])
      await world.telehealth.deliverMessage(ben.email, { sentAt: at(hours).toISOString() });
    await openMailbox(page, ben);
    await expect(rows(page)).toContainText([/\d:00 AM/, /Yesterday/, /\w{3} \d+, \d{4}/]);
  });
});

test('with the new inbox, an unread vendor message puts the dot on the tab', async ({ page, world }) => {
  await world.analytics.setSwitches({ messaging_enabled: 'true' });
  await world.patients.change(ben.email, { records: 'none' });
  await world.telehealth.deliverMessage(ben.email);
  await startSignedIn(page, ben);
  await expect(page.getByRole('tab', { name: 'Messages' }).getByTestId('unread-dot')).toBeVisible();
});
