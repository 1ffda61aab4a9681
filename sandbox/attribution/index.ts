import type { Resolvers } from '../capability';
import type { Patient } from '../patients/data';

export const serviceLayer = {
  Patient: {
    attributionData: ({ records }: Patient) => ({
      brands: records === 'none' ? [] : ['KESTREL_HEALTH', ...(records === 'many' ? ['ORIOLE'] : [])],
      tablespace: 'kestrel',
      isPortalAccessGiven: records === 'many',
    }),
  },
  PatientMutation: { sendPortalInvite: () => ({ success: true }) },
} satisfies Resolvers;
