/*
 * Serves the patient's conditions, allergies, medications and vital signs from the account.
 * Conditions and allergies are stored as names but travel as one flag for each catalogue entry, so
 * both directions depend on the catalogue's order. Updates are checked before they are stored, and
 * a refused one leaves the account as it was.
 */
import { type Handlers, type HealthOperations, refuse } from '../contract';
import { allergies, conditions, drugs } from '../samples/health';

const listed = (names: string[], ticked: string[]) =>
  names.map(displayName => ({ displayName, current: ticked.includes(displayName) }));

/**
 * The flags belong to the names by position: `[true, false, true]` keeps the first and third of
 * three names. A list of another length would shift the answers, so it is refused.
 */
const tickedOf = (names: string[], flags: boolean[]) => {
  if (flags.length !== names.length) refuse('INVALID_LIST', 'There must be one answer for each entry.');
  return names.filter((_, index) => flags[index]);
};

export const healthOperations: Handlers<HealthOperations> = {
  getMedicalConditions: ({ account }) => listed(conditions, account.conditions),
  updateMedicalConditions: ({ account }, flags) => {
    account.conditions = tickedOf(conditions, flags);
  },
  getAllergies: ({ account }) => listed(allergies, account.allergies),
  updateAllergies: ({ account }, flags) => {
    account.allergies = tickedOf(allergies, flags);
  },
  getMedications: ({ account }) => account.medications,
  updateMedications: ({ account }, medications) => {
    // The assignment happens after the whole list has been looked up, so one unknown entry keeps
    // the old list intact.
    account.medications = medications.map(
      medication =>
        drugs.find(({ id }) => 'id' in medication && id === medication.id) ??
        refuse('UNKNOWN_MEDICATION', 'A medication isn’t in the catalogue.'),
    );
  },
  searchMedications: (_, text) => {
    if (text.length < 3) refuse('SEARCH_TOO_SHORT', 'A search takes three characters or more.');
    return drugs.filter(({ displayName }) => displayName.toLowerCase().includes(text.trim().toLowerCase()));
  },
  getVitals: ({ account }) => {
    const [weight, feet, inches] = account.vitals ?? [];
    // "150.5" splits into "150" and "5", which gives 150 and 0.5. A weight without a decimal point
    // gets the fraction 0.
    const [pounds, tenths = '0'] = weight?.split('.') ?? [];
    // Missing or empty values are left out of the answer instead of being sent as 0.
    return {
      ...(weight && { weightMajor: Number(pounds), weightMinor: Number(`0.${tenths}`) }),
      ...(feet && { heightMajor: Number(feet) }),
      ...(inches && { heightMinor: Number(inches) }),
    };
  },
  updateVitals: ({ account }, vitals) => {
    // An empty string passes, since `Number('')` is 0; it stands for a value that wasn't entered.
    if (vitals.length !== 6 || vitals.some(value => Number.isNaN(Number(value))))
      refuse('INVALID_VITALS', 'The vital signs aren’t valid.');
    account.vitals = vitals;
  },
};
