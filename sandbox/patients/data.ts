import { randomUUID } from 'node:crypto';
import { perWorld, type World } from '../world';

/** The verification status of an e-mail address or phone number. */
type Verification = 'notVerified' | 'pending' | 'approved';

export interface Patient {
  id: string;
  /** The e-mail address and password sign in on the identity provider's pages. */
  email: string;
  password: string;
  /** Ten digits. */
  phone: string;
  /** The number for multi-factor codes; falls back to `phone` until it is set. */
  mfaPhone?: string;
  firstName: string | null;
  lastName: string | null;
  dateOfBirth: string | null;
  gender: 'FEMALE' | 'MALE' | null;
  address: { line1: string; line2: string | null; city: string; state: string; postalCode: string } | null;
  emailVerificationStatus: Verification;
  phoneVerificationStatus: Verification;
  /** How much sample data each capability gives this patient. */
  records: 'many' | 'few' | 'none';
  /** The service layer responds with "not found" for this account. */
  isUnknownToServiceLayer?: boolean;
}

/** One password for all sample patients. As a new password it would be refused: "-" counts as no symbol. */
const password = 'Sunny-Day-2026';

export const samplePatients = {
  /** Long names and many records of every kind. */
  maximiliana: {
    id: '0b6f3c52-7a51-4a0e-9d2c-1f5a7c0d1e01',
    email: 'maximiliana@patients.example',
    password,
    phone: '6025550142',
    firstName: 'Maximiliana-Josephine',
    lastName: 'Featherstonehaugh-Montgomery',
    dateOfBirth: '1958-11-03',
    gender: 'FEMALE',
    address: {
      line1: '2402 East Esplanade Lane',
      line2: 'Apartment 1104',
      city: 'Phoenix',
      state: 'AZ',
      postalCode: '85016',
    },
    emailVerificationStatus: 'approved',
    phoneVerificationStatus: 'approved',
    records: 'many',
  },
  /** An ordinary patient with a few records. */
  ben: {
    id: '0b6f3c52-7a51-4a0e-9d2c-1f5a7c0d1e02',
    email: 'ben@patients.example',
    password,
    phone: '4805550117',
    firstName: 'Ben',
    lastName: 'Ortega',
    dateOfBirth: '1987-04-21',
    gender: 'MALE',
    address: { line1: '16 West 8th Street', line2: null, city: 'Tempe', state: 'AZ', postalCode: '85281' },
    emailVerificationStatus: 'approved',
    phoneVerificationStatus: 'approved',
    records: 'few',
  },
  /** Just signed up: no name, no records, nothing verified. */
  newcomer: {
    id: '0b6f3c52-7a51-4a0e-9d2c-1f5a7c0d1e03',
    email: 'newcomer@patients.example',
    password,
    phone: '5205550163',
    firstName: null,
    lastName: null,
    dateOfBirth: null,
    gender: null,
    address: null,
    emailVerificationStatus: 'notVerified',
    phoneVerificationStatus: 'notVerified',
    records: 'none',
  },
  /** Has an account with the host endpoint only. */
  walter: {
    id: '0b6f3c52-7a51-4a0e-9d2c-1f5a7c0d1e04',
    email: 'walter@patients.example',
    password,
    phone: '2125550188',
    firstName: 'Walter',
    lastName: 'Stone',
    dateOfBirth: '1971-07-30',
    gender: 'MALE',
    address: { line1: '350 5th Avenue', line2: null, city: 'New York', state: 'NY', postalCode: '10118' },
    emailVerificationStatus: 'approved',
    phoneVerificationStatus: 'approved',
    records: 'none',
    isUnknownToServiceLayer: true,
  },
} satisfies Record<string, Patient>;

export const patientsOf = perWorld((): Patient[] => structuredClone(Object.values(samplePatients)));

export const patientWithId = (world: World, id: string) =>
  patientsOf(world).find(patient => patient.id === id);

export const patientWithEmail = (world: World, email: string) =>
  patientsOf(world).find(patient => patient.email.toLowerCase() === email.trim().toLowerCase());

/** For control actions: throws for an unknown e-mail address. */
export const knownPatient = (world: World, email: string) => {
  const patient = patientWithEmail(world, email);
  if (!patient) throw new Error(`No patient has the address ${email}`);
  return patient;
};

/** Adds an account; omitted fields are empty, as after a sign-up. */
export const addPatient = (world: World, given: Partial<Patient> = {}) => {
  const patient = {
    ...samplePatients.newcomer,
    id: randomUUID(),
    email: `${randomUUID()}@patients.example`,
    ...given,
  };
  patientsOf(world).push(patient);
  return patient;
};

/** The number without punctuation and country code. */
export const tenDigits = (text: string) => text.replace(/\D/g, '').replace(/^1(?=\d{10}$)/, '');

export const isPhoneNumber = (text: string) => tenDigits(text).length === 10;
