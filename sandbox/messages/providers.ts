import type { Patient } from '../patients/data';
import { perWorld } from '../world';

interface SuggestedProvider {
  providerId: number;
  /** The clinics in which the provider takes messages. */
  messagingDepartmentIds: number[];
}

const samples: Record<Patient['records'], SuggestedProvider[]> = {
  many: [
    { providerId: 11, messagingDepartmentIds: [101] },
    { providerId: 12, messagingDepartmentIds: [101, 102, 103] },
    { providerId: 13, messagingDepartmentIds: [] },
  ],
  few: [{ providerId: 11, messagingDepartmentIds: [101] }],
  none: [],
};

/** The providers that the patient can write to. */
export const suggestedProvidersOf = perWorld(({ records }: Patient) => structuredClone(samples[records]));
