import type { Control, Resolvers } from '../capability';
import { type Patient, patientWithEmail } from '../patients/data';
import { messagesOf, write } from './data';

interface Window {
  limit?: number;
  offset?: number;
  includeTestResults?: boolean;
}

export const serviceLayer = {
  Patient: {
    messages: (patient: Patient, { limit = 1000, offset = 0, includeTestResults }: Window) => {
      const messages = messagesOf(patient).filter(({ documentType }) => includeTestResults || !documentType);
      return { totalCount: messages.length, items: messages.slice(offset, offset + limit) };
    },
  },
} satisfies Resolvers;

export const control = {
  /** The care team writes to a patient. */
  write: (world, email: string, subject: string, text: string) => {
    const patient = patientWithEmail(world, email);
    if (!patient) throw new Error(`No patient has the address ${email}`);
    messagesOf(patient).push(write(subject, text));
  },
} satisfies Control;
