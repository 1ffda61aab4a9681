// Compares the app's first screen with that of a bare app on the same stack, in pairs, and prints the ratios;
// then what a returning patient waits for, and how that grows with a long record.
import { execSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { chromium as chromiumPath } from '../scripts/chromium.mjs';
import { growthWithThreads } from './longRecord.mjs';
import { ROUND_TRIP, returningPatient } from './returningPatient.mjs';

process.chdir(join(import.meta.dirname, '..'));

const PAIRS = 7;
const APP_PORT = 8391;
const BLANK_PORT = 8392;
const types = { '.js': 'text/javascript', '.html': 'text/html', '.ttf': 'font/ttf', '.png': 'image/png' };

const serveFolder = (folder, port) =>
  createServer((request, response) => {
    const asked = join(folder, new URL(request.url, 'http://localhost').pathname);
    const file = existsSync(asked) && statSync(asked).isFile() ? asked : join(folder, 'index.html');
    response.writeHead(200, { 'content-type': types[extname(file)] ?? 'application/octet-stream' });
    createReadStream(file).pipe(response);
  }).listen(port, '127.0.0.1');

/** Runs in the page: records when the first button, or the bare app's text, is on screen. */
const noteFirstScreen = () => {
  const isShown = element => {
    const { width, height } = element.getBoundingClientRect();
    return width > 0 && height > 0 && getComputedStyle(element).visibility === 'visible';
  };
  const look = () => {
    const usable = [...document.querySelectorAll('[role=button], button, [role=tab], #root')].some(element =>
      element.id === 'root' ? element.textContent === 'Ready' : isShown(element),
    );
    if (usable) window.firstScreenAt = performance.now();
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
};

const visit = async (browser, address, slowdown) => {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    reducedMotion: 'reduce',
  });
  const page = await context.newPage();
  const scripts = [];
  page.on('response', response => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.addInitScript(noteFirstScreen);
  await page.goto(address);
  const at = await (
    await page.waitForFunction(() => window.firstScreenAt, undefined, { timeout: 60_000 })
  ).jsonValue();
  const bytes = (await Promise.all(scripts)).reduce((sum, body) => sum + gzipSync(body).length, 0);
  await context.close();
  return { at, bytes };
};

const median = values => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

execSync('node scripts/ready.mjs web && node scripts/chromium.mjs', { stdio: 'inherit' });
execSync('../../node_modules/.bin/expo export -p web --output-dir ../../dist/blank', {
  cwd: 'bench/blank',
  stdio: ['ignore', 'ignore', 'inherit'],
  env: { ...process.env, EXPO_OFFLINE: '1', CI: '1' },
});

const sandbox = spawn('node', ['--import', 'tsx', 'sandbox/server.ts'], {
  env: { ...process.env, PORT: String(APP_PORT) },
  stdio: ['ignore', 'pipe', 'inherit'],
});
const blank = serveFolder('dist/blank', BLANK_PORT);
try {
  await once(sandbox.stdout, 'data');
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  for (const slowdown of [1, 6]) {
    const runs = { blank: [], app: [] };
    for (let pair = 0; pair < PAIRS; pair++) {
      runs.blank.push(await visit(browser, `http://localhost:${BLANK_PORT}/`, slowdown));
      runs.app.push(
        await visit(browser, `http://localhost:${APP_PORT}/w/bench${slowdown}${pair}/`, slowdown),
      );
    }
    const time = name => median(runs[name].map(({ at }) => at));
    const size = name => median(runs[name].map(({ bytes }) => bytes)) / 1000;
    console.log(
      `Processor ${slowdown === 1 ? 'at full speed' : `slowed ${slowdown} times`}: ` +
        `first screen after ${time('app').toFixed(0)} ms, bare app ${time('blank').toFixed(0)} ms, ` +
        `ratio ${(time('app') / time('blank')).toFixed(2)}; ` +
        `scripts ${size('app').toFixed(0)} kB gzipped, bare app ${size('blank').toFixed(0)} kB.`,
    );
  }
  const bare = [];
  const returns = [];
  for (let pair = 0; pair < PAIRS; pair++) {
    bare.push((await visit(browser, `http://localhost:${BLANK_PORT}/`, 1)).at);
    returns.push(await returningPatient(browser, `http://localhost:${APP_PORT}/w/returning${pair}/`));
  }
  const typical = name => median(returns.map(run => run[name]));
  const sentTwice = [...new Set(returns.flatMap(run => run.sentTwice))];
  console.log(
    `A returning patient, with ${ROUND_TRIP} ms added to each service request:\n` +
      `  the stored visit after ${typical('cardAt').toFixed(0)} ms, ` +
      `ratio to the bare app ${(typical('cardAt') / median(bare)).toFixed(2)}; ` +
      `round trips before it: ${typical('tripsToCard')} (goal 1)\n` +
      `  requests sent twice: ${sentTwice.length} (goal 0) ${sentTwice.join(', ')}\n` +
      `  from the press to the visit's page ${typical('toDetail').toFixed(0)} ms; ` +
      `round trips: ${typical('tripsToDetail')} (goal 1)`,
  );
  const growth = [];
  for (let pair = 0; pair < PAIRS; pair++)
    growth.push(await growthWithThreads(browser, `http://localhost:${APP_PORT}/w/threads${pair}`));
  const growthOf = name => median(growth.map(run => run[name])).toFixed(2);
  console.log(
    'Script time with 1,000 threads, as a ratio to one thread:\n' +
      `  a start with a stored record ${growthOf('start')} (goal 1.3)\n` +
      `  opening the inbox ${growthOf('inbox')} (goal 2)`,
  );
  await browser.close();
} finally {
  blank.close();
  sandbox.kill();
}
