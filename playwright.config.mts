import { defineConfig } from '@playwright/test';
import { chromium } from './scripts/chromium.mjs';

const port = process.env.E2E_PORT ?? '8090';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A browser may crash. What passes at the second try is listed as flaky.
  retries: 1,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: process.env.CI ? 'line' : 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    // Not the zone of the sample practices, so that a time shown in the phone's own zone is noticed.
    timezoneId: 'America/New_York',
    // Without the intro, which has a journey of its own.
    contextOptions: { reducedMotion: 'reduce' },
    // Permissions that a journey doesn't grant are denied, so the app doesn't prompt for notifications after
    // each sign-in.
    permissions: [],
    trace: 'retain-on-failure',
    actionTimeout: 20_000,
    launchOptions: {
      // If there is none, Playwright uses the browser that it installed.
      executablePath: chromium(),
      // Playwright disables the pop-up blocker by default.
      ignoreDefaultArgs: ['--disable-popup-blocking'],
      // Nothing outside this machine can be reached, not even by mistake.
      args: ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost, EXCLUDE 127.0.0.1'],
    },
  },
  webServer: {
    command: 'node scripts/ready.mjs web dev && exec node --import tsx sandbox/server.ts',
    env: { PORT: port },
    url: `http://localhost:${port}`,
    timeout: 300_000,
  },
});
