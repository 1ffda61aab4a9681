import type { Control, Resolvers } from '../capability';
import { knownPatient, type Patient } from '../patients/data';
import { perWorld } from '../world';

interface Attribution {
  brands: ('KESTREL_HEALTH' | 'ORIOLE' | 'WREN_MEDICAL')[];
  tablespace: string | null;
  isPortalAccessGiven: boolean;
}

const sampleBrands: Record<Patient['records'], Attribution['brands']> = {
  many: ['KESTREL_HEALTH', 'ORIOLE'],
  few: ['KESTREL_HEALTH'],
  none: [],
};

const attributionOf = perWorld(
  ({ records }: Patient): Attribution => ({
    brands: sampleBrands[records],
    tablespace: 'kestrel',
    isPortalAccessGiven: records === 'many',
  }),
);

export const serviceLayer = {
  Patient: { attributionData: (patient: Patient) => attributionOf(patient) },
  PatientMutation: { sendPortalInvite: () => ({ success: true }) },
} satisfies Resolvers;

export const control = {
  /** Sets a patient's brands, or the practice's name at the portal. */
  change: (world, email: string, changes: Partial<Attribution>) =>
    void Object.assign(attributionOf(knownPatient(world, email)), changes),
} satisfies Control;
