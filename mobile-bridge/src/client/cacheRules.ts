import type { InMemoryCacheConfig } from '@apollo/client';

interface EncounterWindow {
  items?: unknown[];
  totalCount?: number;
}

/**
 * Of what the patient has, an answer leaves out only what failed: there is no list without a value. What other open
 * screens show of it must outlive the failure, and what was never there stays unknown, not empty.
 */
const outlivesFailure = { merge: (existing: unknown, incoming: unknown) => incoming ?? existing };

/** A page that arrives after a refresh has cut the list short would leave a gap, and is dropped. */
const withPage = (held: unknown[], page: unknown[], offset: number) =>
  offset > held.length ? held : [...held.slice(0, offset), ...page];

/**
 * How the package's cache tells records apart. All that is read of the patient lies in one record, whichever
 * operation read it.
 */
export const cacheRules: InMemoryCacheConfig = {
  typePolicies: {
    Query: {
      fields: { patient: outlivesFailure },
    },
    Patient: {
      keyFields: [],
      fields: {
        attributionData: outlivesFailure,
        demographics: outlivesFailure,
        medications: outlivesFailure,
        messages: outlivesFailure,
        preferredPharmacies: outlivesFailure,
        // Asking the service to look again doesn't make another list of it.
        appointments: {
          keyArgs: ['limit', 'showCancelled', 'showPast', 'sortOrder', 'startDate', 'endDate'],
          ...outlivesFailure,
        },
        encounters: {
          keyArgs: false,
          merge: (existing: EncounterWindow | undefined, incoming: EncounterWindow | null, { args }) =>
            incoming
              ? {
                  __typename: 'EncounterPaginationWindow',
                  totalCount: incoming.totalCount ?? 0,
                  items: withPage(existing?.items ?? [], incoming.items ?? [], args?.offset ?? 0),
                }
              : existing,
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
