import type { Resolvers } from '../capability';
import { type Paging, pageOf } from '../paging';
import type { Patient } from '../patients/data';
import { providerWithId } from '../visits/providers';
import { type Letter, lettersOf } from './data';

export const serviceLayer = {
  Patient: {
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
