// Compares the script that a patient with a thousand threads waits for with that of a patient with one.
import { openTab } from '../e2e/world.ts';
import { samplePatients } from '../sandbox/patients/data.ts';
import { steer } from '../sandbox/steering.ts';
import { openSignedIn } from './openSignedIn.mjs';

/** Counts processor time, which other work on the machine changes less than the clock. */
const scriptTimer = async page => {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const total = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ScriptDuration').value;
  };
  /** The script time of the action and of what follows it within three seconds. */
  return async action => {
    const before = await total();
    await action();
    await page.waitForTimeout(3000);
    return (await total()) - before;
  };
};

const scriptTimes = async (browser, baseURL, addedThreads) => {
  const world = steer((path, body) => fetch(new URL(path, baseURL), { method: 'POST', body }));
  await world.messages.addThreads(samplePatients.ben.email, addedThreads);
  const { page, visitCard } = await openSignedIn(browser, baseURL);
  // The threads arrive after the visit, and are stored a second later.
  await page.waitForTimeout(3000);

  const timeScript = await scriptTimer(page);
  const start = await timeScript(async () => {
    await page.reload();
    await visitCard.waitFor();
  });
  const inbox = await timeScript(async () => {
    await openTab(page, 'Messages');
    await page.getByTestId('messages-list').waitFor();
  });
  await page.context().close();
  return { start, inbox };
};

/** How many times the script time grows with a thousand threads. */
export const growthWithThreads = async (browser, baseURL) => {
  const short = await scriptTimes(browser, `${baseURL}short/`, 0);
  const long = await scriptTimes(browser, `${baseURL}long/`, 999);
  return { start: long.start / short.start, inbox: long.inbox / short.inbox };
};
