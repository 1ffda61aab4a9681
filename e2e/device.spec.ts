import { expect, type Page } from '@playwright/test';
import { pressForFile } from './downloads';
import { addBiometrics, press, test } from './world';

const answers = (page: Page, text: string | RegExp) => expect(page.getByRole('status')).toHaveText(text);

const pressForWindow = async (page: Page, name: string) => {
  const [opened] = await Promise.all([page.waitForEvent('popup'), press(page, name)]);
  return opened;
};

test('alerts are queued, and Escape chooses the safe button', async ({ page }) => {
  await page.goto('dev/device');
  await press(page, 'Ask twice');
  await expect(page.getByRole('alertdialog', { name: 'First' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Keep', exact: true })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('alertdialog', { name: 'First' })).toBeHidden();
  await page.getByRole('alertdialog', { name: 'Second' }).getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await answers(page, 'Ask twice: ["First kept","Second deleted"]');
});

test('a secret survives a reload, is encrypted, and is invisible to other worlds', async ({
  page,
  context,
}) => {
  await page.goto('dev/device');
  await press(page, 'Keep setting');
  await press(page, 'Keep secret');
  await answers(page, 'Keep secret: undefined');
  await page.reload();
  await press(page, 'Read secret');
  await answers(page, 'Read secret: true');
  await press(page, 'Settings');
  await answers(page, /"Dev::SETTING"/);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('1234');

  const other = await context.newPage();
  await other.goto('../another/dev/device');
  await press(other, 'Read secret');
  await answers(other, 'Read secret: false');
  await press(other, 'Settings');
  await answers(other, /^Settings: (?!.*Dev::SETTING)/);
});

test.describe('the sign-in window', () => {
  test('redirects back to the page that opened it', async ({ page, context }) => {
    const other = await context.newPage();
    await page.goto('dev/device');
    await other.goto('../another/dev/device');
    const first = await pressForWindow(page, 'Open provider');
    const second = await pressForWindow(other, 'Open provider');
    await press(second, '?code=1234');
    await answers(other, /another\/oauthredirect\/\?code=1234/);
    await press(first, '?code=1234');
    await answers(page, /"type":"success".*code=1234/);
    await expect.poll(() => first.isClosed() && second.isClosed()).toBe(true);
  });

  test('stays open after an error, for the page that may follow', async ({ page }) => {
    await page.goto('dev/device');
    const provider = await pressForWindow(page, 'Open provider');
    await press(provider, '?error=access_denied');
    await answers(page, /error=access_denied/);
    await press(page, 'Open provider again');
    await press(provider, '?code=1234');
    await answers(page, /code=1234/);
    await expect.poll(() => provider.isClosed()).toBe(true);
  });

  test('closed by the user', async ({ page }) => {
    await page.goto('dev/device');
    await (await pressForWindow(page, 'Open provider')).close();
    await answers(page, 'Open provider: {"type":"dismiss"}');
  });
});

test('a blocked sign-in pop-up is an error, not a cancellation', async ({ page }) => {
  await page.goto('dev/device');
  await page.evaluate(() => Object.assign(window, { open: () => null }));
  await press(page, 'Open provider');
  await answers(page, /^Open provider failed: .*blocked/);
});

test('a portal opens in a tab that can’t reach the app', async ({ page }) => {
  await page.goto('dev/device');
  const portal = await pressForWindow(page, 'Open portal');
  await expect(portal).toHaveURL(/\?portal$/);
  expect(await portal.evaluate(() => window.opener)).toBeNull();
});

test('the map is a static image of the region, and keeps its pin when the image fails', async ({
  page,
  expectProblem,
}) => {
  const pictures = page.getByRole('img', { name: 'Map of Ocotillo Urgent Care' }).locator('img');
  const [picture] = await Promise.all([page.waitForResponse(/staticmap/), page.goto('dev/device')]);
  expect(picture.url()).toContain('center=33.2481%2C-111.8412&zoom=14&size=358x172');
  expect(picture.headers()['content-type']).toBe('image/png');
  await expect(pictures).toHaveCount(2);

  expectProblem(/ERR_FAILED/);
  await page.route(/staticmap/, route => route.abort());
  await Promise.all([page.waitForEvent('requestfailed'), page.reload()]);
  await expect(pictures).toHaveAttribute('src', /favicon/);
});

test('a device listens for notifications once they are allowed', async ({ page, context }) => {
  await context.clearPermissions();
  await page.goto('dev/device');
  await press(page, 'Notifications');
  await answers(page, 'Notifications: "denied"');
  const listening = page.waitForRequest(/\/push\/stream\?token=.+/);
  await context.grantPermissions(['notifications']);
  await press(page, 'Allow notifications');
  expect((await listening).method()).toBe('GET');
  await answers(page, 'Allow notifications: {"alert":true,"sound":true}');
});

test('the biometric prompt succeeds, is refused, or is unavailable', async ({ page }) => {
  await page.goto('dev/device');
  await press(page, 'Biometrics');
  await answers(page, 'Biometrics: [[],false]');

  const { recognise } = await addBiometrics(page);
  await press(page, 'Biometrics');
  await answers(page, 'Biometrics: [["face","fingerprint"],true]');
  await press(page, 'Recognise');
  await answers(page, 'Recognise: false');
  await press(page, 'Enrol');
  await answers(page, 'Enrol: true');
  await press(page, 'Recognise');
  await answers(page, 'Recognise: true');
  await recognise(false);
  await press(page, 'Recognise');
  await answers(page, 'Recognise: false');
});

test('a letter sends no requests, and a page’s messages are accepted from its own origin only', async ({
  page,
  context,
  expectProblem,
}) => {
  expectProblem(/violates the following Content Security Policy/);
  const reached: string[] = [];
  await context.route(/tracker\.example|clinic\.example/, route => {
    reached.push(route.request().url());
    return route.fulfill({ body: 'The clinic' });
  });
  const talk = `<button onclick="parent.postMessage(document.title, '*')">Talk</button>`;
  for (const name of ['service', 'other']) {
    await context.route(`https://${name}.example/`, route =>
      route.fulfill({ contentType: 'text/html', body: `<title>${name}</title>${talk}` }),
    );
  }
  await page.goto('dev/device?letter&service=https://service.example/');

  const letter = page.frameLocator('[title=Letter]');
  await expect(letter.getByText('Dear patient')).toBeVisible();
  await expect(letter.getByText('script ran')).toHaveCount(0);
  expect(reached).toEqual([]);
  await expect(letter.getByRole('link')).toHaveText('Page');

  await page.evaluate(() => window.postMessage('forged', '*'));
  const service = page.frameLocator('[title=Service]');
  await service.getByRole('button', { name: 'Talk' }).click();
  await answers(page, 'Service says service');
  const frame = page.frames().find(candidate => candidate.url() === 'https://service.example/');
  await frame?.goto('https://other.example/');
  await press(page, 'Notifications');
  await service.getByRole('button', { name: 'Talk' }).click();
  await answers(page, /^Notifications/);
});

test('a same-origin page gets its session items and scripts', async ({ page, baseURL }) => {
  await page.route(`${baseURL}own-service`, route =>
    route.fulfill({ contentType: 'text/html', body: 'Own service' }),
  );
  await page.goto(`dev/device?service=${encodeURIComponent(`${baseURL}own-service`)}`);
  await expect(page.frameLocator('[title=Service]').getByText('Own service hello')).toBeVisible();
});

test('files get safe names and real content', async ({ page }) => {
  await page.goto('dev/device');
  const visit = await pressForFile(page, 'Save visit');
  expect(visit.name).toBe('Dr. Ada Marsh, MD.ics');
  expect(visit.content).toContain('DTSTART:20300105T170000Z');
  expect(visit.content).toContain('DESCRIPTION:Cough\\,\\nfever');

  const report = await pressForFile(page, 'Save report');
  expect(report.name).toBe('HIV 12 Ab Screen.pdf');
  expect(report.content).toMatch(/^%PDF-/);
  expect(report.content, 'the characters 漢字, to be found and copied').toContain('<6f225b57>');
});

test('an office letter becomes a PDF with all its columns and lines, and loads nothing', async ({
  page,
  context,
  expectProblem,
}) => {
  expectProblem(/paper\.png.*Content Security Policy/);
  const reached: string[] = [];
  await context.route(/tracker\.example/, route => {
    reached.push(route.request().url());
    return route.abort();
  });
  await page.goto('dev/device');
  const { content } = await pressForFile(page, 'Save letter');

  const words = [...content.matchAll(/([\d.]+) [\d.]+ Tm <(\w+)>/g)].map(([, left, codes]) => ({
    left: Number(left),
    text: Buffer.from(codes, 'hex').swap16().toString('utf16le'),
  }));
  const rightMargin = 582;
  expect(words.find(({ text }) => text === 'Last')?.left).toBeLessThan(rightMargin);
  expect(words.filter(({ text }) => text === 'Line')).toHaveLength(120);
  expect(reached).toEqual([]);
});

test('photos, documents, position and links', async ({ page, context }) => {
  await page.goto('dev/device');
  await press(page, 'Take photo');
  await answers(page, /"errorCode":"camera_unavailable"/);

  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Choose document')]);
  await chooser.setFiles({ name: 'card.pdf', mimeType: 'application/pdf', buffer: Buffer.from('1234') });
  await answers(page, /"type":"application\/pdf","name":"card.pdf","size":4/);
  const [again] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Read document')]);
  await again.setFiles({ name: 'card.pdf', mimeType: 'application/pdf', buffer: Buffer.from('1234') });
  await answers(page, 'Read document: {"name":"card.pdf","type":"application/pdf","base64":"MTIzNA=="}');

  await context.grantPermissions([]);
  await press(page, 'Position');
  await answers(page, 'Position failed: 1');
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 33.3, longitude: -111.8 });
  await press(page, 'Position');
  await answers(page, 'Position: {"latitude":33.3,"longitude":-111.8}');

  await page.goto('about:blank');
  await page.goto(`dev/device#link=${encodeURIComponent('https://app.example/page/app?code=1234')}`);
  await press(page, 'Launched by');
  await answers(page, 'Launched by: "https://app.example/page/app?code=1234"');
  expect(page.url()).not.toContain('1234');
});
