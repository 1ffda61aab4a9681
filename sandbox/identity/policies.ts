/*
 * Holds the pages that each identity policy leads a user through, as an ordered list of steps. A
 * step's `take` answers a submit with either the progress to carry on or a string, which is the
 * error to show. Progress brings the patient's id and any pending email or phone from one step to
 * the next, so a step that needs a patient has to come after one that sets `patientId`. Account
 * changes are written to the patient in the world, while the progress only remembers what is still
 * to be confirmed.
 */
import { SENT_CODE, sendEmail, sendTextMessage } from '../inbox/messages';
import { addPatient, isPhoneNumber, patientWithEmail, patientWithId, tenDigits } from '../patients/data';
import type { World } from '../world';

/** What the user has entered and verified so far in a policy's pages. */
export interface Progress {
  /**
   * Set by the steps that identify somebody: sign-in, finding the account and creating one.
   */
  patientId?: string;
  /**
   * Pending until `enterCode` accepts the code; only then does it replace the patient's email.
   */
  newEmail?: string;
  newPhone?: string;
}

/**
 * `name` is the key under which `take` finds the answer, so renaming a field means changing the
 * steps that read it.
 */
interface Field {
  name: string;
  label: string;
  type: 'email' | 'password' | 'tel' | 'text';
  autocomplete: string;
}

export interface Step {
  title: string;
  text?: string;
  button: string;
  fields: Field[];
  /** Shows the "forgot password" link. */
  isSignIn?: boolean;
  /** Runs when the user reaches this step from the previous one. */
  prepare?(world: World, progress: Progress): void;
  /** Returns the updated progress, or an error message. */
  take(world: World, answers: Record<string, string>, progress: Progress): Progress | string;
}

const email: Field = { name: 'email', label: 'Email address', type: 'email', autocomplete: 'username' };
const password: Field = {
  name: 'password',
  label: 'Password',
  type: 'password',
  autocomplete: 'current-password',
};
/**
 * The copies keep the type `password`, so the step page leaves them blank after an error.
 * `password` and `confirmation` are the keys that `passwordComplaint` reads.
 */
const newPasswordFields: Field[] = [
  { ...password, label: 'New password', autocomplete: 'new-password' },
  { ...password, name: 'confirmation', label: 'Confirm new password', autocomplete: 'new-password' },
];
const phone: Field = { name: 'phone', label: 'Phone number', type: 'tel', autocomplete: 'tel-national' };

/**
 * Gives the first problem found, or undefined if there is none. Length comes first: two different
 * entries of seven characters get the length message, not the one about the mismatch.
 */
const passwordComplaint = ({ password, confirmation }: Record<string, string>) => {
  if (password.length < 8) return 'The password must have at least 8 characters.';
  if (password !== confirmation) return 'The passwords don’t match.';
  return undefined;
};

const signIn: Step = {
  title: 'Sign in',
  button: 'Sign in',
  fields: [email, password],
  isSignIn: true,
  take: (world, answers) => {
    const patient = patientWithEmail(world, answers.email);
    // An unknown email leaves `patient` undefined, which doesn't equal a submitted password, so
    // both mistakes end in the same message.
    return patient?.password === answers.password
      ? { patientId: patient.id }
      : 'The email address or the password is incorrect.';
  },
};

const enterCode: Step = {
  title: 'Enter your code',
  text: `We sent you a code with six digits. In the sandbox it is always ${SENT_CODE}.`,
  button: 'Verify',
  fields: [{ name: 'code', label: 'Verification code', type: 'text', autocomplete: 'one-time-code' }],
  // A pending email or phone reaches the patient only after the code matches. With neither
  // pending, as in a plain sign-in, the step just passes the progress on. Spaces around the code
  // are ignored.
  take: (world, { code }, progress) => {
    if (code.trim() !== SENT_CODE) return 'That code is incorrect. Please try again.';
    const patient = patientWithId(world, progress.patientId ?? '');
    if (patient && progress.newEmail) patient.email = progress.newEmail;
    if (patient && progress.newPhone) patient.phone = progress.newPhone;
    return progress;
  },
};

const CODE_MESSAGE = `Your Kestrel Health security code is ${SENT_CODE}.`;

const enterTextedCode: Step = {
  ...enterCode,
  prepare: (world, { patientId = '', newPhone }) => {
    const patient = patientWithId(world, patientId);
    // A pending new number comes first, because the code has to prove that the user can receive
    // texts there. Otherwise `mfaPhone` wins over the ordinary phone.
    if (patient) sendTextMessage(world, newPhone ?? patient.mfaPhone ?? patient.phone, CODE_MESSAGE);
  },
};

const enterMailedCode: Step = {
  ...enterCode,
  prepare: (world, { patientId = '', newEmail }) => {
    // When the email is being changed the code goes to the new address; in a password reset there
    // is none, so the address on file gets it.
    const to = newEmail ?? patientWithId(world, patientId)?.email;
    if (to) sendEmail(world, { to, subject: 'Your security code', text: CODE_MESSAGE });
  },
};

const findAccount: Step = {
  title: 'Reset your password',
  text: 'Tell us the email address of your account, and we send you a code.',
  button: 'Send code',
  fields: [email],
  take: (world, answers) => {
    const patient = patientWithEmail(world, answers.email);
    return patient ? { patientId: patient.id } : 'We can’t find an account with that email address.';
  },
};

const choosePassword: Step = {
  title: 'Choose a new password',
  button: 'Save password',
  fields: newPasswordFields,
  // Saves only after the complaint check, so a refused password leaves the old one in place. In
  // the reset policy this step comes after the mailed code.
  take: (world, answers, progress) => {
    const complaint = passwordComplaint(answers);
    if (complaint) return complaint;
    const patient = patientWithId(world, progress.patientId ?? '');
    if (patient) patient.password = answers.password;
    return progress;
  },
};

const createAccount: Step = {
  title: 'Create your account',
  button: 'Create account',
  fields: [email, phone, ...newPasswordFields],
  // Checks the email, then the phone, then the passwords, and reports the first failure. The
  // patient is added last, so a refused form creates nothing.
  take: (world, answers) => {
    if (patientWithEmail(world, answers.email)) return 'An account with that email address already exists.';
    if (!isPhoneNumber(answers.phone)) return 'Please enter a phone number with ten digits.';
    const complaint = passwordComplaint(answers);
    if (complaint) return complaint;
    const patient = addPatient(world, {
      email: answers.email.trim(),
      phone: tenDigits(answers.phone),
      password: answers.password,
    });
    return { patientId: patient.id };
  },
};

const changeEmail: Step = {
  title: 'Change your email address',
  text: 'We send a code to the new address.',
  button: 'Send code',
  fields: [{ ...email, label: 'New email address', autocomplete: 'email' }],
  // Changes only the progress; `enterMailedCode`, the next step of the policy, writes the address
  // to the patient.
  take: (world, answers, progress) =>
    patientWithEmail(world, answers.email)
      ? 'An account with that email address already exists.'
      : { ...progress, newEmail: answers.email.trim() },
};

const changePhone: Step = {
  title: 'Change your phone number',
  text: 'We text a code to the new number.',
  button: 'Send code',
  fields: [{ ...phone, label: 'New phone number' }],
  // Keeps the ten digits in the progress, where `enterTextedCode` finds both the number to text
  // and the value to save.
  take: (_, answers, progress) =>
    isPhoneNumber(answers.phone)
      ? { ...progress, newPhone: tenDigits(answers.phone) }
      : 'Please enter a phone number with ten digits.',
};

/** Sign-in, with a link to sign up. */
export const COMBINED_POLICY = 'B2C_1A_signup_signin_rebrand';
export const signUp = [createAccount];

/** The pages of each policy. */
export const policies: Record<string, Step[]> = {
  [COMBINED_POLICY]: [signIn],
  B2C_1A_TWILIO_MFA_SIGNIN_REBRAND: [signIn, enterTextedCode],
  B2C_1A_STANDARD_SIGNIN_REBRAND: [signIn],
  B2C_1A_signup_rebrand: signUp,
  B2C_1A_PasswordReset_rebrand: [findAccount, enterMailedCode, choosePassword],
  B2C_1A_update_sigin_email_rebrand: [signIn, changeEmail, enterMailedCode],
  B2C_1A_update_linked_phone_number_rebrand: [signIn, changePhone, enterTextedCode],
};

/** Signs in with a password in the token request, without pages. */
export const PASSWORD_POLICY = 'B2C_1A_standard_signin_ropc_rebrand';
