/*
 * Resolves a patient's letters with their providers, and lets the control add more.
 */
import type { Control, Resolvers } from '../capability';
import { type Paging, pageOf } from '../paging';
import { knownPatient, type Patient } from '../patients/data';
import { providerWithId } from '../visits/providers';
import { type Letter, lettersOf, routineLetter } from './data';

export const serviceLayer = {
  Patient: {
    // A filter that isn't given lets all letters pass. Filtering makes a new array, so sorting
    // leaves the stored one alone. The ISO dates sort correctly as text, oldest first, and paging
    // comes last so that it counts only matching letters.
    letters: (patient: Patient, { letterType, encounterId, ...paging }: Paging & Partial<Letter>) =>
      pageOf(
        lettersOf(patient)
          .filter(letter => !letterType || letter.letterType === letterType)
          .filter(letter => encounterId === undefined || letter.encounterId === encounterId)
          .sort((one, other) => one.createdDatetime.localeCompare(other.createdDatetime)),
        paging,
      ),
  },
  Letter: {
    provider: ({ providerId }: Letter) => providerWithId(providerId),
    documentSubclass: ({ letterType }: Letter) => letterType,
  },
} satisfies Resolvers;

/**
 * A `count` of 3 adds letters from 2, 1 and 0 days ago, in that order.
 */
export const control = {
  /** Adds letters, one for each day up to today. */
  add: (world, email: string, count: number) =>
    void lettersOf(knownPatient(world, email)).push(
      ...Array.from({ length: count }, (_, at) => routineLetter(count - 1 - at)),
    ),
} satisfies Control;
