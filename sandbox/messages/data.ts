import type { Patient } from '../patients/data';
import { perWorld } from '../world';

export interface Message {
  subject: string;
  documentId: number;
  documentType: 'IMAGING_RESULT' | 'LAB_RESULT' | null;
  messageThreads: { text: string; timestamp: number; unread: boolean }[];
}

let lastId = 7100;

/** A thread that somebody of the care team began so many days ago. */
export const write = (subject: string, text: string, { daysAgo = 0, unread = true } = {}): Message => ({
  subject,
  documentId: ++lastId,
  documentType: null,
  messageThreads: [{ text, timestamp: Math.floor(Date.now() / 1000) - daysAgo * 86_400, unread }],
});

const letters = {
  many: () => [
    write('Your refill is ready', 'The pharmacy has your prescription.', { daysAgo: 1 }),
    write('Before your next visit', 'Please bring the list of your medications.', { daysAgo: 4 }),
    { ...write('Lipid panel', 'Your result is in.', { daysAgo: 6 }), documentType: 'LAB_RESULT' as const },
    write('Your question about a bill', 'The second invoice was a mistake.', { daysAgo: 30, unread: false }),
  ],
  few: () => [write('Welcome', 'Write to us whenever you need us.', { daysAgo: 90, unread: false })],
  none: () => [],
} satisfies Record<Patient['records'], () => Message[]>;

export const messagesOf = perWorld<Message[], Patient>(({ records }) => letters[records]());
