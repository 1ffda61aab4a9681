// Measures what a returning patient waits for when every service request has added latency.
import { openSignedIn } from './openSignedIn.mjs';

export const ROUND_TRIP = 150;

/** Reports and the telehealth simulator's long poll, which nobody waits for. */
const isBackground = ({ url }) => /\/(countly\/i|analytics|crash-log)$|\/telehealth\/events/.test(url);
/** Flags are refetched by each caller, and the mailbox has its own telehealth sign-in and unread count. */
const mayRepeat = ({ url, body }) =>
  /fetch_remote_config|loginWithToken|getUnreadMessageCount|createAmWellAuthToken|GetAmwellFlag/.test(
    url + body,
  );

/**
 * Runs in the page: delays and records every request, and records when the visit's card and page first show.
 *
 * The delay isn't the sandbox's: slow responses would fill the browser's six connections to it and block the app's
 * scripts, which real services, on hosts of their own, can't. Playwright's routes would disable the script cache.
 */
const noteTimes = roundTrip => {
  const send = window.fetch;
  window.requests = [];
  window.fetch = async (url, options) => {
    const request = { url: String(url), body: String(options?.body), start: performance.now() };
    window.requests.push(request);
    await new Promise(resolve => setTimeout(resolve, roundTrip));
    return send(url, options).finally(() => {
      request.end = performance.now();
    });
  };
  addEventListener('click', () => (window.pressedAt = performance.now()), true);
  new MutationObserver(() => {
    const text = document.body?.textContent ?? '';
    if (text.includes('9:30 am')) window.cardAt ??= performance.now();
    if (text.includes('Cancel visit')) window.detailAt ??= performance.now();
  }).observe(document, { childList: true, subtree: true });
};

/** The longest chain of sequential requests between the two times. */
const roundTrips = (requests, from, to) => {
  let count = 0;
  let free = from;
  for (const { start, end } of requests.filter(({ end }) => end <= to).sort((a, b) => a.end - b.end)) {
    if (start < free) continue;
    count += 1;
    free = end;
  }
  return count;
};

const repeated = requests =>
  requests
    .filter((request, at) => requests.findIndex(r => r.url === request.url && r.body === request.body) < at)
    .filter(request => !mayRepeat(request))
    .map(({ url, body }) => body.match(/"operationName":"(\w+)"/)?.[1] ?? new URL(url).pathname);

export const returningPatient = async (browser, baseURL) => {
  const { page, visitCard } = await openSignedIn(browser, baseURL);

  await page.addInitScript(noteTimes, ROUND_TRIP);
  await page.reload();
  await visitCard.waitFor();
  // Not "networkidle": the long poll never ends.
  await page.waitForFunction(() =>
    window.requests.every(
      ({ url, end }) => url.includes('/telehealth/events') || performance.now() - end > 500,
    ),
  );
  await visitCard.click();
  await page.waitForFunction(() => window.detailAt);
  const { cardAt, pressedAt, detailAt, ...sent } = await page.evaluate(() => {
    const { requests, cardAt, pressedAt, detailAt } = window;
    return { requests, cardAt, pressedAt, detailAt };
  });
  await page.context().close();

  const requests = sent.requests.filter(request => !isBackground(request));
  return {
    cardAt,
    tripsToCard: roundTrips(requests, 0, cardAt),
    sentTwice: repeated(requests.filter(({ start }) => start < pressedAt)),
    toDetail: detailAt - pressedAt,
    tripsToDetail: roundTrips(requests, pressedAt, detailAt),
  };
};
