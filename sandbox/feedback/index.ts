/*
 * Offers fixed feedback topics and stores what signed-in patients send, per world. The control
 * exposes the same store, so submissions can be read back.
 */
import type { Control, Resolvers } from '../capability';
import { refused, signedIn } from '../refusals';
import { perWorld } from '../world';

type Feedback = Record<'topic' | 'feedback' | 'appVersion' | 'platform' | 'device', string>;

const topics = [
  { id: '1', title: 'Booking a visit', tag: 'booking' },
  { id: '2', title: 'My health records', tag: 'records' },
  { id: '3', title: 'Suggest a feature', tag: 'feature_request' },
  { id: '4', title: 'Report a problem', tag: 'bug_report' },
  { id: '5', title: 'Something else', tag: 'other' },
];

const received = perWorld((): (Feedback & { patientId: string })[] => []);

export const host = {
  Query: { feedbackTopics: () => topics },
  Mutation: {
    createFeedback: (_, { data }: { data: Feedback }, asked) => {
      const patient = signedIn(asked);
      // Matches the title, not the id or tag, so rewording a topic makes clients that send the old
      // title fail.
      if (!topics.some(({ title }) => title === data.topic)) return refused(422, 'Unknown topic');
      // The patientId comes last, so it wins over one in the submitted data.
      received(asked.world).push({ ...data, patientId: patient.id });
      return { errors: [] };
    },
  },
} satisfies Resolvers;

export const control = { received } satisfies Control;
