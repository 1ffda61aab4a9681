import type { RequestContext, Resolvers, Routes } from '../capability';
import { isPhoneNumber, tenDigits } from '../patients/data';
import { pdfResponse } from '../pdf';
import { refused, signedIn } from '../refusals';
import { sendPasswordReset, updateUserPassword } from './passwords';
import { createPatient, createUser, signup } from './signUp';
import { sendVerification, updateVerification } from './verification';

const setNumber = (asked: RequestContext, field: 'phone' | 'mfaPhone', number: string) => {
  const patient = signedIn(asked);
  if (!isPhoneNumber(number)) return refused(400, 'The phone number is invalid.');
  patient[field] = tenDigits(number);
  return { errors: [] };
};

export const host = {
  Mutation: {
    createUser,
    createPatient,
    sendVerification,
    updateVerification,
    sendPasswordReset,
    updateUserPassword,
    updateMFAPhoneNumber: (_, { data }: { data: { mfaPhoneNumber: string } }, asked) =>
      setNumber(asked, 'mfaPhone', data.mfaPhoneNumber),
    updateLinkedPhoneNumber: (_, { data }: { data: { linkedPhoneNumber: string } }, asked) =>
      setNumber(asked, 'phone', data.linkedPhoneNumber),
  },
} satisfies Resolvers;

export const serviceLayer = { PatientMutation: { signup } } satisfies Resolvers;

const TERMS = `These sample terms stand in for the practice's own.

You must be 18 years of age or older to create an account. Keep your password to yourself, and tell us if you think that somebody else has used it.

The app is not for emergencies. In an emergency, call 911.

We use what you enter to find your patient record, to arrange your care and to bill for it. We do not sell it. You may ask for a copy of it, or for its correction, at any time.`;

export const routes = {
  'GET /pages/terms.pdf': () => pdfResponse('Terms of Service and Privacy Policy', TERMS),
} satisfies Routes;
