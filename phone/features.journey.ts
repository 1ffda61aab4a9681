import { Features, mapToFeature } from '@wren/mobile-bridge';
import { container } from '../src/core/routing';
import type { State } from '../src/core/routing/tree';
import { expectProblem, launchSignedIn, openFeature, samplePatients, see, waitFor, world } from './app';
import { problemsOf } from './support/tour';

const { maximiliana } = samplePatients;

/** A component for the home screen, without a route. */
const { BillingReminder: _, ...routedFeatures } = Features;

const namesInFront = (state?: State): string[] => {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...namesInFront(route.state)] : [];
};

test('every feature of the package opens for a patient', async () => {
  const [{ appointmentId }] = await world.visits.all(maximiliana.email);
  /** For features that the package's own sample data doesn't cover. */
  const samples: Partial<Record<Features, Parameters<typeof openFeature>[0]>> = {
    MessageTeam: Features.MessageTeam,
    visitDetails: { name: Features.VisitDetails, data: { appointmentId } },
  };
  // A feature and its first screen may share their name.
  expectProblem(/Found screens with the same name nested/);
  await launchSignedIn(maximiliana);
  await see('Video visit');

  const problems: string[] = [];
  for (const name of Object.values(routedFeatures)) {
    const open = async () => {
      await openFeature(samples[name] ?? mapToFeature(name));
      await waitFor(() => expect(namesInFront(container.getRootState())).toContain(name));
    };
    problems.push(...(await problemsOf(name, open)));
  }
  expect(problems).toEqual([]);
});
