import { randomUUID } from 'node:crypto';
import type { RequestContext } from '../capability';
import { appLink, SENT_CODE, sendEmail, sendTextMessage } from '../inbox/messages';
import { isPhoneNumber, type Patient } from '../patients/data';
import { refused, signedIn } from '../refusals';
import { perWorld } from '../world';

type Type = 'email' | 'sms';

interface Verification {
  id: string;
  type: Type;
  to: string;
  code: string;
  status: 'pending' | 'approved';
  sentAt: number;
}

const TEN_MINUTES = 10 * 60_000;
const REQUEST_LIMIT = 5;
const STATUS_FIELD = { email: 'emailVerificationStatus', sms: 'phoneVerificationStatus' } as const;

const verificationsOf = perWorld<Verification[], Patient>(() => []);

/** Older ones neither work nor count towards the limit. */
const recent = (patient: Patient, type: Type) =>
  verificationsOf(patient).filter(sent => sent.type === type && Date.now() - sent.sentAt < TEN_MINUTES);

export const sendVerification = (
  _: unknown,
  { type, to, name }: { type: Type; to: string; name: string },
  asked: RequestContext,
) => {
  const patient = signedIn(asked);
  const isDeliverable = { email: to === patient.email, sms: isPhoneNumber(to) }[type];
  if (!isDeliverable) return refused(400, 'A code can’t be sent there.');
  if (recent(patient, type).length >= REQUEST_LIMIT) return refused(422, 'Max send attempts reached');

  const code = type === 'sms' ? SENT_CODE : randomUUID();
  const verification: Verification = {
    id: randomUUID(),
    type,
    to,
    code,
    status: 'pending',
    sentAt: Date.now(),
  };
  verificationsOf(patient).push(verification);
  if (patient[STATUS_FIELD[type]] === 'notVerified') patient[STATUS_FIELD[type]] = 'pending';

  if (type === 'sms') sendTextMessage(asked.world, to, `Your Kestrel Health verification code is ${code}.`);
  else {
    sendEmail(asked.world, {
      to,
      subject: 'Verify your email',
      text: `Hello ${name.trim() || 'there'}, please confirm that this address is yours. The link works for ten minutes.`,
      link: appLink('Confirm my address', `/emailVerification/${code}`),
    });
  }
  return { verification, errors: [] };
};

export const updateVerification = (
  _: unknown,
  { input: { type, code } }: { input: { type: Type; code: string } },
  asked: RequestContext,
) => {
  const patient = signedIn(asked);
  const pending = recent(patient, type).filter(({ status }) => status === 'pending');
  const verification = pending.findLast(sent => sent.code === code);
  if (!verification) return { verification: pending.at(-1), errors: [] };
  // A resent code is used up together with the first one.
  for (const sent of pending) sent.status = 'approved';
  patient[STATUS_FIELD[type]] = 'approved';
  return { verification, errors: [] };
};
