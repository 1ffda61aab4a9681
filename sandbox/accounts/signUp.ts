import type { RequestContext } from '../capability';
import { addPatient, type Patient, patientsOf, patientWithEmail } from '../patients/data';
import { refused, serviceLayerError, signedIn } from '../refusals';
import type { World } from '../world';
import { decrypt, type EncryptedPassword, isStrong, WEAK_PASSWORD } from './passwords';

interface Demographics extends Pick<Patient, 'gender' | 'address'> {
  firstName: string;
  lastName: string;
}

interface SignUp extends Demographics {
  dateOfBirth: string;
  emailAddress: string;
  linkedPhoneNumber: string;
  password: string;
}

type Person = Pick<Patient, 'firstName' | 'lastName' | 'dateOfBirth'>;
type Refusal = [status: number, reason: string];

const EMAIL_IN_USE = 412;
const RECORD_TAKEN: Refusal = [
  409,
  'A patient with this name and date of birth already has an account. Please sign in, or call your practice.',
];

const identityOf = ({ firstName, lastName, dateOfBirth }: Person) =>
  `${firstName?.trim()} ${lastName?.trim()} ${dateOfBirth}`.toLowerCase();

const isRecordTaken = (world: World, person: Person, asker?: Patient) =>
  person.dateOfBirth !== null &&
  patientsOf(world).some(other => other !== asker && identityOf(other) === identityOf(person));

const refusalOf = (world: World, signUp: SignUp): Refusal | undefined => {
  if (!/^\d{4}-\d{2}-\d{2}$/.test(signUp.dateOfBirth)) return [400, 'The date of birth is invalid.'];
  if (!/^\d{10}$/.test(signUp.linkedPhoneNumber)) return [400, 'The phone number must have ten digits.'];
  if (!isStrong(signUp.password)) return [400, WEAK_PASSWORD];
  if (patientWithEmail(world, signUp.emailAddress)) return [EMAIL_IN_USE, 'The e-mail address is in use'];
  return isRecordTaken(world, signUp) ? RECORD_TAKEN : undefined;
};

const openAccount = (world: World, signUp: SignUp) => {
  const { firstName, lastName, dateOfBirth, gender, address, password } = signUp;
  const contact = { email: signUp.emailAddress, phone: signUp.linkedPhoneNumber };
  return addPatient(world, { firstName, lastName, dateOfBirth, gender, address, password, ...contact });
};

/** The service layer's sign-up. */
export const signup = (_: unknown, { demographics }: { demographics: SignUp }, { world }: RequestContext) => {
  const refusal = refusalOf(world, demographics);
  if (refusal) throw serviceLayerError(...refusal);
  openAccount(world, demographics);
  return { success: true };
};

/** The host's sign-up: the same account, from an encrypted password and a US-format date. */
export const createUser = (
  _: unknown,
  { data }: { data: SignUp & EncryptedPassword },
  { world }: RequestContext,
) => {
  const [month, day, year] = data.dateOfBirth.split('/');
  const signUp = { ...data, password: decrypt(data), dateOfBirth: `${year}-${month}-${day}` };
  const refusal = refusalOf(world, signUp);
  if (!refusal) return { azureId: openAccount(world, signUp).id, errors: [] };
  const [status, reason] = refusal;
  return refused(status === EMAIL_IN_USE ? 422 : status, reason);
};

/** Creates the signed-in account's patient record. */
export const createPatient = (_: unknown, { data }: { data: Demographics }, asked: RequestContext) => {
  const patient = signedIn(asked);
  if (isRecordTaken(asked.world, { ...patient, ...data }, patient)) return refused(...RECORD_TAKEN);
  Object.assign(patient, data, { isUnknownToServiceLayer: false });
  return { patient, errors: [] };
};
