// Builds the app for all three platforms with every setting given, and checks that each one arrives. With one missing
// there must be no build.
import assert from 'node:assert/strict';
import { execSync, spawnSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { before, test } from 'node:test';
import { chromium } from '@playwright/test';
import { app as sandbox } from '../sandbox/app';
import { chromium as chromiumPath } from '../scripts/chromium.mjs';
import { openNewApp, pressSignIn } from './world';

const BUILD = 'dist/settings';
const SETTINGS_FILES = ['src/core/settings.ts', 'mobile-bridge/src/settings.ts'];
const HOST_ENDPOINT = 'https://host-endpoint.settings.example/graphql';

const read = (files: string[]) => files.map(file => readFileSync(file, 'utf8')).join('\n');
const codeIn = (...folders: string[]) =>
  read(
    folders
      .flatMap(folder => readdirSync(folder, { recursive: true }).map(name => join(folder, String(name))))
      .filter(file => /\.(tsx?|js)$/.test(file)),
  );
const matchesOf = (pattern: RegExp, text: string) => [...new Set(text.match(pattern))];

const names = matchesOf(
  /EXPO_PUBLIC_\w+/g,
  codeIn('src', 'device/src', 'mobile-ui/src', 'mobile-bridge/src'),
);
/** Except the flags: the minifier folds their comparison, leaving no value to look for. */
const namesWithValues = matchesOf(/EXPO_PUBLIC_\w+\b(?! [=!]==)/g, read(SETTINGS_FILES));

const values: Record<string, string> = {
  ...Object.fromEntries(
    names.map(name => [name, `${name.toLowerCase().replaceAll('_', '-')}.settings.example`]),
  ),
  EXPO_PUBLIC_HOST_ENDPOINT: HOST_ENDPOINT,
};

before(() => {
  execSync(`npx expo export --platform all --no-bytecode --output-dir ${BUILD}`, {
    env: { ...process.env, ...values, EXPO_OFFLINE: '1', CI: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
});

for (const platform of ['web', 'ios', 'android']) {
  test(`every setting reaches the ${platform} build`, () => {
    const bundle = codeIn(`${BUILD}/_expo/static/js/${platform}`);
    // A name that is still in the bundle is read at run time, when it is undefined.
    const notInlined = names.filter(name => new RegExp(`${name}\\b`).test(bundle));
    const missing = namesWithValues.filter(name => !bundle.includes(values[name]));
    assert.deepEqual({ notInlined, missing }, { notInlined: [], missing: [] });
  });
}

const builds = {
  'web export': ['export', '--platform', 'web', '--output-dir', BUILD],
  'bundle of a phone': ['export:embed', '--platform', 'ios', '--bundle-output', `${BUILD}/ios.js`],
  'native project': ['config', '--type', 'introspect'],
};
for (const [build, command] of Object.entries(builds)) {
  test(`a ${build} fails for missing settings, and names them all`, () => {
    const missing = { EXPO_PUBLIC_CALL_CENTER: '', EXPO_PUBLIC_HOST_ENDPOINT: undefined };
    const { status, stderr } = spawnSync('node_modules/.bin/expo', command, {
      env: { ...process.env, ...values, ...missing, EXPO_OFFLINE: '1', CI: '1' },
      encoding: 'utf8',
    });
    assert.notEqual(status, 0);
    assert.deepEqual(matchesOf(/EXPO_PUBLIC_\w+/g, stderr), Object.keys(missing));
  });
}

test('the app talks to the host endpoint and the identity provider of its build', async t => {
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  t.after(() => browser.close());
  const context = await browser.newContext({ baseURL: 'http://localhost/', reducedMotion: 'reduce' });
  context.setDefaultTimeout(60_000);
  await context.route('**', route => route.abort());
  await context.route('http://localhost/**', route => {
    const { pathname } = new URL(route.request().url());
    if (pathname === '/') return route.fulfill({ path: join(BUILD, 'index.html') });
    return /^\/(_expo|assets)\//.test(pathname)
      ? route.fulfill({ path: join(BUILD, pathname) })
      : route.abort();
  });
  await context.route(HOST_ENDPOINT, async route => {
    const request = route.request();
    const init = { method: 'POST', headers: request.headers(), body: request.postData() };
    await route.fulfill({ json: await (await sandbox.request('/host/graphql', init)).json() });
  });
  const requestTo = (address: string) =>
    context.waitForEvent('request', request => request.url().startsWith(address));

  const page = await context.newPage();
  await Promise.all([
    requestTo(HOST_ENDPOINT),
    requestTo(`https://${values.EXPO_PUBLIC_B2C_TENANT_NAME}/`),
    openNewApp(page).then(() => pressSignIn(page)),
  ]);
});
