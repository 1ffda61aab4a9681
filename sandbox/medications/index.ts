/*
 * Resolves medications and pharmacies, and changes which pharmacies a patient prefers. The
 * mutation first resolves to the patient's own choices, and `setDefault`, `add` and `delete` then
 * alter that object in place, so later queries see the result. Each of the three reports in
 * `success` whether it found its pharmacy.
 */
import type { Control, Resolvers } from '../capability';
import { knownPatient, type Patient } from '../patients/data';
import { medicationsOf } from './data';
import { choicesOf, type Pharmacy, pharmacies } from './pharmacies';

/**
 * Repeats the name and id under the keys of a clinical provider; `delete` expects that id back.
 */
const asPreferred = (pharmacy: Pharmacy) => ({
  ...pharmacy,
  clinicalProviderName: pharmacy.name,
  clinicalProviderId: pharmacy.facilityId,
});

type Choices = ReturnType<typeof choicesOf>;
type Identified = { ncpdpId: string };

/**
 * Adds the very object from `pharmacies`, which `delete` relies on, because a Set compares objects
 * by identity. Adding one twice changes nothing, and an unknown id returns undefined.
 */
const prefer = (choices: Choices, { ncpdpId }: Identified) => {
  const pharmacy = pharmacies.find(pharmacy => pharmacy.ncpdpId === ncpdpId);
  if (pharmacy) choices.preferred.add(pharmacy);
  return pharmacy;
};

export const serviceLayer = {
  Query: {
    // Matches any part of the name, without regard to case: ' cvs ' finds 'CVS/pharmacy #452'. A
    // blank name matches every pharmacy.
    pharmacies: (_, { name }: { name: string }) =>
      pharmacies.filter(pharmacy => pharmacy.name.toLowerCase().includes(name.trim().toLowerCase())),
  },
  Patient: {
    medications: (patient: Patient, { medicationType }: { medicationType?: string }) =>
      medicationsOf(patient).filter(
        medication => !medicationType || medication.medicationType === medicationType,
      ),
    preferredPharmacies: (patient: Patient) => [...choicesOf(patient).preferred].map(asPreferred),
    defaultPharmacy: (patient: Patient) => {
      const { defaultPharmacy } = choicesOf(patient);
      return defaultPharmacy && asPreferred(defaultPharmacy);
    },
  },
  Mutation: { preferredPharmacy: (_, __, { patient }) => patient && choicesOf(patient) },
  PreferredPharmacyMutation: {
    // The default also joins the preferred pharmacies, through `prefer`. An unknown id keeps the
    // previous default.
    setDefault: (choices: Choices, { defaultPharmacy }: { defaultPharmacy: Identified }) => {
      const pharmacy = prefer(choices, defaultPharmacy);
      if (pharmacy) choices.defaultPharmacy = pharmacy;
      return { success: Boolean(pharmacy) };
    },
    add: (choices: Choices, { preferredPharmacy }: { preferredPharmacy: Identified }) => ({
      success: Boolean(prefer(choices, preferredPharmacy)),
    }),
    delete: (
      choices: Choices,
      { preferredPharmacy }: { preferredPharmacy: { clinicalProviderId?: number } },
    ) => {
      const pharmacy = pharmacies.find(
        ({ facilityId }) => facilityId === preferredPharmacy.clinicalProviderId,
      );
      // Clears the default along with the preference, so that it doesn't point to a pharmacy the
      // patient has removed.
      if (pharmacy === choices.defaultPharmacy) choices.defaultPharmacy = undefined;
      // Set's `delete` returns false for a pharmacy that wasn't preferred, so removing one twice
      // succeeds only the first time.
      return { success: Boolean(pharmacy && choices.preferred.delete(pharmacy)) };
    },
  },
} satisfies Resolvers;

export const control = {
  /** The name of the pharmacy that gets a patient's new prescriptions. */
  defaultPharmacy: (world, email: string) => choicesOf(knownPatient(world, email)).defaultPharmacy?.name,
} satisfies Control;
