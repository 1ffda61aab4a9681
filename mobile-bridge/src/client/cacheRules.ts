import type { FieldMergeFunction, InMemoryCacheConfig, TypePolicy } from '@apollo/client';

interface EncounterWindow {
  __typename: string;
  items?: unknown[];
  totalCount?: number | null;
}

/**
 * Drops a page that arrives after a refresh shortened the list, as it would leave a gap. A failed page
 * arrives filled with the cached items, which must not be duplicated.
 */
const withPage = (cached: unknown[], page: unknown[], offset: number) => {
  if (offset > cached.length) return cached;
  const before = cached.slice(0, offset);
  const known = new Set(before.map(item => JSON.stringify(item)));
  return [...before, ...page.filter(item => !known.has(JSON.stringify(item)))];
};

const mergeEncounters: FieldMergeFunction<EncounterWindow | undefined, EncounterWindow | null> = (
  existing,
  incoming,
  { args },
) => {
  // Items that failed and were never cached stay unknown.
  if (incoming && incoming.items === undefined) return existing;
  return {
    __typename: 'EncounterPaginationWindow',
    // Null if it is unknown.
    totalCount: incoming ? (incoming.totalCount ?? existing?.totalCount ?? null) : 0,
    items: withPage(existing?.items ?? [], incoming?.items ?? [], args?.offset ?? 0),
  };
};

/** Records without an id would all become one. */
const unlessMissing =
  (id: string): TypePolicy['keyFields'] =>
  record =>
    record[id] === null ? false : [id];

/**
 * The type policies of the package's cache. All patient data is normalised into one record, whichever
 * operation fetched it. A new list needs no policy to survive a failure: `PatientCache` handles that.
 */
export const cacheRules: InMemoryCacheConfig = {
  typePolicies: {
    Patient: {
      keyFields: [],
      fields: {
        // `cacheRefresh` is not part of the list's key.
        appointments: {
          keyArgs: ['limit', 'showCancelled', 'showPast', 'sortOrder', 'startDate', 'endDate'],
          // A shorter list is no loss: a visit was cancelled.
          merge: false,
        },
        encounters: { keyArgs: false, merge: mergeEncounters },
      },
    },
    Letter: { keyFields: ['letterId'] },
    ImagingResultListItem: { keyFields: ['imagingResultId'] },
    LabResultListItem: { keyFields: ['labResultId'] },
    // The id is the drug's. An earlier prescription of it must not replace the current one's instructions.
    Medication: { keyFields: false },
    EncounterDetail: { keyFields: ['encounterId'] },
    Appointment: {
      keyFields: ['appointmentId'],
      // The lists select fewer department fields than the detail screen, so they are merged.
      fields: { department: { merge: true } },
    },
    PreferredPharmacy: { keyFields: ['clinicalProviderId'] },
    // Two doses of a vaccine share their id, and may lack their dates.
    Vaccine: { keyFields: false },
    Demographics: { keyFields: false },
    Insurance: { keyFields: unlessMissing('insuranceId') },
    MessageThreadData: { keyFields: unlessMissing('documentId') },
    // Neither timestamp nor name is unique, so entries and messengers are not normalised.
    MessageThread: { keyFields: false },
    Messenger: { keyFields: false },
    // Named providers without an id would all become one record, and show the last one's name.
    Provider: {
      keyFields: ({ providerId, displayName }) =>
        providerId === null && displayName ? false : ['providerId'],
    },
  },
};
