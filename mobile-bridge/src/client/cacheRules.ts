import type { InMemoryCacheConfig } from '@apollo/client';

interface EncounterWindow {
  items?: unknown[];
  totalCount?: number;
}

/**
 * How the package's cache tells records apart. All that is read of the patient lies in one record, whichever
 * operation read it.
 */
export const cacheRules: InMemoryCacheConfig = {
  typePolicies: {
    Query: {
      fields: {
        // A failed answer has no patient. What other open screens show of the patient must outlive it.
        patient: { merge: (existing, incoming) => incoming ?? existing },
      },
    },
    Patient: {
      keyFields: [],
      fields: {
        // Asking the service to look again doesn't make another list of it.
        appointments: {
          keyArgs: ['limit', 'showCancelled', 'showPast', 'sortOrder', 'startDate', 'endDate'],
          merge: false,
        },
        encounters: {
          keyArgs: false,
          merge: (existing: EncounterWindow | null, incoming: EncounterWindow | null, { args }) => ({
            __typename: 'EncounterPaginationWindow',
            totalCount: incoming?.totalCount ?? 0,
            items: [...((args?.offset && existing?.items) || []), ...(incoming?.items ?? [])],
          }),
        },
      },
    },
    Letter: { keyFields: ['letterId'] },
    ImagingResultListItem: { keyFields: ['imagingResultId'] },
    LabResultListItem: { keyFields: ['labResultId'] },
    Medication: { keyFields: ['medicationId'] },
    EncounterDetail: { keyFields: ['encounterId'] },
    Appointment: {
      keyFields: ['appointmentId'],
      // The lists read less of it than the visit's own screen.
      fields: { department: { merge: true } },
    },
    PreferredPharmacy: { keyFields: ['clinicalProviderId'] },
    Vaccine: { keyFields: ['id', 'administeredDate'] },
    Demographics: { keyFields: false },
    Insurance: { keyFields: ['insuranceId'] },
    MessageThreadData: { keyFields: ['documentId'] },
    // Neither a time nor a name tells two people's messages apart: both stay inside their thread.
    MessageThread: { keyFields: false },
    Messenger: { keyFields: false },
    Provider: { keyFields: ['providerId'] },
  },
};
