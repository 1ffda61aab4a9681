import { readFile } from 'node:fs/promises';
import { expect, type Page } from '@playwright/test';
import { samplePatients } from '../sandbox/patients/data';
import { expectAccessible, press, startSignedIn, test } from './world';

const { ben, maximiliana } = samplePatients;

const openNoteForm = async (page: Page, brand: string) => {
  await page.goto(`dev/host?feature=documents&patient=maximiliana&brand=${brand}`);
  await press(page, 'Request a provider note');
  return page.frameLocator('[title="Web page"]');
};

for (const brand of ['kestrel', 'wren']) {
  test(`a care group page is signed in, and confirms before its form is left (${brand})`, async ({
    page,
    world,
  }) => {
    const form = await openNoteForm(page, brand);
    await expect(form.getByRole('status')).toHaveText(/Signed in as Maximiliana/);
    await expect(form.getByText('App version 1.0.0')).toBeVisible();
    await expect(form.getByRole('banner')).toBeHidden();

    await form.getByLabel('Whom is the note for?').fill('Tempe High School');
    await press(page, 'Close');
    await expect(page.getByRole('heading', { name: 'Exit form?' })).toBeVisible();
    await expectAccessible(page);
    await press(page, 'No, continue editing');
    await expect(page.getByTestId('transparentBackdrop')).toHaveCount(0);
    await form.getByLabel('First day away').fill('2026-03-02');
    await form.getByRole('button', { name: 'Send request' }).click();
    await expect(form.getByRole('status')).toHaveText('Your note will be among your documents tomorrow.');
    expect(await world.practiceSite.noteRequests()).toEqual([
      { patientId: maximiliana.id, addressee: 'Tempe High School', firstDay: '2026-03-02' },
    ]);

    await press(page, 'Close');
    await press(page, 'Yes, exit form');
    await expect(page.getByRole('button', { name: 'Request a provider note' })).toBeVisible();
    await expect.poll(() => page.evaluate(() => sessionStorage.length)).toBe(0);
  });
}

test('a page that redirects to another origin doesn’t leak the session', async ({ page, world, baseURL }) => {
  const elsewhere = new URL(baseURL ?? '').origin.replace('localhost', '127.0.0.1');
  await world.practiceSite.moveNotePage(elsewhere);
  await page.addInitScript(() => {
    Object.assign(window, { heard: [] });
    addEventListener('message', ({ data }) => (window as never as { heard: unknown[] }).heard.push(data));
  });
  const form = await openNoteForm(page, 'kestrel');
  await expect(form.getByRole('status')).toHaveText('You are not signed in.');
  await page.waitForTimeout(500);
  const frame = page.frames().find(candidate => candidate.url().startsWith(elsewhere));
  expect(await frame?.evaluate(() => (window as never as { heard: unknown[] }).heard)).toEqual([]);
});

test('documents open as files under their own names', async ({ page }) => {
  await page.goto('dev/documents');
  const open = async (name: string) => {
    const [download] = await Promise.all([page.waitForEvent('download'), press(page, name)]);
    return { name: download.suggestedFilename(), content: await readFile(await download.path(), 'latin1') };
  };
  expect(await open('Statement')).toEqual({ name: 'Statement 03052026.txt', content: 'Paid' });

  const report = await open('Test result');
  expect(report.name).toBe('Basic metabolic panel 12.pdf');
  const written = (text: string) =>
    `<${Array.from(text, sign => sign.charCodeAt(0).toString(16).padStart(4, '0')).join('')}>`;
  expect(report.content, 'the provider’s name as typed').toContain(written('<b>Marsh</b>'));
});

test('the tab bar shows unread messages, and tracks opening them', async ({ page, world }) => {
  await page.clock.install();
  await startSignedIn(page, ben);
  const messages = page.getByRole('tab', { name: 'Messages' });
  const dot = messages.getByTestId('unread-dot');
  await expect(messages).toBeVisible();
  await expect.poll(() => world.traffic.requests('MESSAGES')).toHaveLength(1);
  await expect(dot).toBeHidden();

  await world.messages.write(ben.email, 'Your next visit', 'Please come ten minutes early.');
  // A poll that falls due while the first response is still in flight is skipped.
  await expect(async () => {
    await page.clock.fastForward('06:00');
    await expect(dot).toBeVisible({ timeout: 2000 });
  }).toPass({ timeout: 15_000 });
  await expectAccessible(page);

  await messages.click();
  await expect(messages).toHaveAttribute('aria-selected', 'true');
  const presses = async () =>
    (await world.analytics.events()).filter(({ key }) => key === 'sharedBottomNavBar.clickInbox');
  await expect
    .poll(presses)
    .toEqual([expect.objectContaining({ segmentation: expect.objectContaining({ appBrand: 'kestrel' }) })]);
});
