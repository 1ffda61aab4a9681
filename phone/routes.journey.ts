import { opensByItself, routeSamples, screenOf } from '../e2e/routeSamples';
import { allScreens } from '../src/core/routing';
import { currentScreen, launchSignedIn, openScreen, samplePatients, see, waitFor } from './app';
import { problemsOf } from './support/tour';

/** Their samples name no real message and no visit that has been started. */
const failsWithSamples = ['SecureMessagingMessage', 'TelehealthVisitCost'];

test('every screen of the host opens for a patient', async () => {
  await launchSignedIn(samplePatients.maximiliana);
  await see('Video visit');

  const paths = allScreens().filter(opensByItself);
  expect(paths.length).toBeGreaterThan(60);
  const problems: string[] = [];
  for (const path of paths) {
    const name = path.at(-1) ?? '';
    const open = () => {
      openScreen(path as never, routeSamples[name] as never);
      return waitFor(() => expect(currentScreen()).toMatch(screenOf(name)));
    };
    problems.push(...(await problemsOf(name, open)));
  }
  expect(problems).toEqual(failsWithSamples.map(name => `${name}: It shows an error.`));
});
