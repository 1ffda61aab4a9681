import { createDecipheriv } from 'node:crypto';
import type { RequestContext } from '../capability';
import { issue, spend } from '../identity/tickets';
import { appLink, sendEmail } from '../inbox/messages';
import { patientWithEmail, patientWithId } from '../patients/data';
import { refused, signInFirst } from '../refusals';

export interface EncryptedPassword {
  password: string;
  keyArrayBuffer: string;
  ivArrayBuffer: string;
}

const RESET_LINK_SECONDS = 3600;
const RULES = [/[a-z]/, /[A-Z]/, /\d/, /[!@#$&*.]/, /^.{8,}$/s];

export const WEAK_PASSWORD = 'The password does not meet the requirements.';

export const isStrong = (password: string) => RULES.every(rule => rule.test(password));

/** Input that can't be decrypted becomes the empty password, which fails validation. */
export const decrypt = ({ password, keyArrayBuffer, ivArrayBuffer }: EncryptedPassword) => {
  const bytes = (text: string) => Buffer.from(text, 'base64');
  try {
    const cipher = createDecipheriv('aes-256-cbc', bytes(keyArrayBuffer), bytes(ivArrayBuffer));
    return Buffer.concat([cipher.update(bytes(password)), cipher.final()]).toString('utf8');
  } catch {
    return '';
  }
};

export const sendPasswordReset = async (
  _: unknown,
  { email }: { email: string },
  { world }: RequestContext,
) => {
  const patient = patientWithEmail(world, email);
  if (patient) {
    const token = await issue(world, 'passwordReset', { sub: patient.id }, RESET_LINK_SECONDS);
    sendEmail(world, {
      to: patient.email,
      subject: 'Reset your password',
      text: 'This link works once, for one hour. If you didn’t ask for it, you can ignore this email.',
      link: appLink('Choose a new password', `/passwordReset?token=${token}`),
    });
  }
  return { errors: [] };
};

const spendResetToken = async ({ world, resetToken = '' }: RequestContext) =>
  patientWithId(world, (await spend(world, 'passwordReset', resetToken))?.sub ?? '');

export const updateUserPassword = async (
  _: unknown,
  { data }: { data: EncryptedPassword },
  asked: RequestContext,
) => {
  const password = decrypt(data);
  // Checked first, so that a refused password doesn't use up the link.
  if (!isStrong(password)) return refused(400, WEAK_PASSWORD);
  const patient = asked.patient ?? (await spendResetToken(asked));
  if (!patient) throw signInFirst();
  patient.password = password;
  return { errors: [] };
};
