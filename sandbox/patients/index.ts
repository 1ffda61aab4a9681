/*
 * Serves the patient's own account in the different shapes that the host endpoint and the service
 * layer expect, and lets control actions add, find and change accounts.
 */
import type { Control, Resolvers } from '../capability';
import { serviceLayerError, signedIn } from '../refusals';
import { addPatient, knownPatient, type Patient, patientWithEmail } from './data';

export const host = {
  Query: { viewer: (_, __, asked) => signedIn(asked) },
  Viewer: { user: (patient: Patient) => patient },
  User: {
    // Lifts the address fields to the top level. Spreading a null address adds nothing, so a
    // newcomer simply lacks them.
    account: (patient: Patient) => ({
      ...patient,
      ...patient.address,
      phoneNumber: patient.phone,
      verificationStatus: patient.phoneVerificationStatus,
    }),
  },
} satisfies Resolvers;

export const serviceLayer = {
  Query: {
    patient: (_, __, { patient }) => {
      // Has to come first, because the next check reads a field of the patient. An account such as
      // Walter's can thus sign in at the host and still get a 404 here.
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
} satisfies Resolvers;

export const control = {
  /** Adds an account and returns it; omitted fields are empty. */
  add: addPatient,
  /** The account's current state. */
  find: patientWithEmail,
  /** Changes an account, as the practice's staff would. */
  change: (world, email: string, changes: Partial<Patient>) =>
    Object.assign(knownPatient(world, email), changes),
} satisfies Control;
