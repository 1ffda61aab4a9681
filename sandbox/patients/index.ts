import type { Control, Resolvers } from '../capability';
import { serviceLayerError, signInFirst } from '../refusals';
import { addPatient, type Patient, patientWithEmail } from './data';

export const host = {
  Query: {
    viewer: (_, __, { patient }) => {
      if (!patient) throw signInFirst();
      return patient;
    },
  },
  Viewer: { user: (patient: Patient) => patient },
  User: {
    account: (patient: Patient) => ({
      ...patient,
      ...patient.address,
      phoneNumber: patient.phone,
      verificationStatus: patient.phoneVerificationStatus,
    }),
  },
} satisfies Resolvers;

interface SignUp {
  firstName: string;
  lastName: string;
  dateOfBirth: string;
  emailAddress: string;
  linkedPhoneNumber: string;
  password: string;
  gender?: 'FEMALE' | 'MALE';
  address?: NonNullable<Patient['address']>;
}

export const serviceLayer = {
  Query: {
    patient: (_, __, { patient }) => {
      if (!patient) throw serviceLayerError(401, 'Unauthorized');
      if (patient.isUnknownToServiceLayer) throw serviceLayerError(404, 'Patient not found');
      return patient;
    },
  },
  Patient: {
    demographics: (patient: Patient) => ({
      ...patient,
      address1: patient.address?.line1,
      address2: patient.address?.line2,
      city: patient.address?.city,
      state: patient.address?.state,
      zipCode: patient.address?.postalCode,
      homePhone: patient.phone,
      genderIdentity: patient.gender,
    }),
  },
  Mutation: { patient: () => ({}) },
  PatientMutation: {
    signup: (_, { demographics }: { demographics: SignUp }, { world }) => {
      const { emailAddress: email, linkedPhoneNumber: phone, ...rest } = demographics;
      if (patientWithEmail(world, email)) throw serviceLayerError(412, 'The e-mail address is in use');
      addPatient(world, { email, phone, ...rest });
      return { success: true };
    },
  },
} satisfies Resolvers;

export const control = {
  /** Adds an account and answers with it; what isn't given is empty. */
  add: addPatient,
  /** Changes an account, as a colleague in the practice would. */
  change: (world, email: string, changes: Partial<Patient>) => {
    const patient = patientWithEmail(world, email);
    if (!patient) throw new Error(`No patient has the address ${email}`);
    return Object.assign(patient, changes);
  },
} satisfies Control;
