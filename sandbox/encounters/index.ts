/*
 * Resolves a patient's encounters, as a page or one by id, and the fields that an encounter stores
 * only as ids. The encounter objects pass through unchanged, and provider and department are
 * looked up when a query asks for them.
 */
import type { Resolvers } from '../capability';
import { type Paging, pageOf } from '../paging';
import type { Patient } from '../patients/data';
import { serviceLayerError } from '../refusals';
import { departmentWithId } from '../visits/departments';
import { providerWithId } from '../visits/providers';
import { type Encounter, encountersOf } from './data';

const provider = ({ providerId }: Encounter) => providerWithId(providerId);

export const serviceLayer = {
  Patient: {
    encounters: (patient: Patient, paging: Paging) => pageOf(encountersOf(patient), paging),
    encounter: (patient: Patient, { encounterId }: { encounterId: number }) => {
      // Searches this patient's list only, so another patient's encounter id also ends in the 404.
      const encounter = encountersOf(patient).find(one => one.encounterId === encounterId);
      if (!encounter) throw serviceLayerError(404, 'Encounter not found');
      return encounter;
    },
  },
  Encounter: { provider },
  EncounterDetail: {
    provider,
    encounterDate: ({ date }: Encounter) => date,
    department: ({ departmentId }: Encounter) => departmentWithId(departmentId),
  },
} satisfies Resolvers;
