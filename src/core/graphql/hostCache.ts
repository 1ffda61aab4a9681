import { type FieldMergeFunction, InMemoryCache, type Reference } from '@apollo/client';
import { relayStylePagination } from '@apollo/client/utilities';

interface AvailabilityPage {
  date: string;
  providerDetails: Reference;
}

interface Availabilities {
  pages: AvailabilityPage[];
  pageInfo?: { nextCursor: string | null };
}

const pageKey = ({ providerDetails, date }: AvailabilityPage) => `${providerDetails?.__ref} ${date}`;

/** A request without a cursor replaces the list, so that booked slots drop out. */
const mergeAvailabilities: FieldMergeFunction<Availabilities> = (existing, incoming, { args }) => {
  if (!existing || !args?.after) return incoming;
  // A page that was requested before a refresh would leave a gap behind the fresh first page.
  if (args.after !== existing.pageInfo?.nextCursor) return existing;
  const pages = new Map<string, AvailabilityPage>();
  for (const page of [...existing.pages, ...incoming.pages]) {
    if (!pages.has(pageKey(page))) pages.set(pageKey(page), page);
  }
  return { ...incoming, pages: [...pages.values()] };
};

/** The list of centres selects fewer fields of each day than a centre's page, which would have to load again. */
const mergeDays: FieldMergeFunction<object[] | null> = (existing, incoming) =>
  incoming?.map((day, at) => ({ ...existing?.[at], ...day })) ?? null;

export const createHostCache = () =>
  new InMemoryCache({
    typePolicies: {
      Query: {
        fields: {
          availabilities: {
            keyArgs: [
              'athenaId',
              'daysOfWeek',
              'flowSessionId',
              'gender',
              'language',
              'maxStartTime',
              'minStartDate',
              'minStartTime',
              'geo',
              'calendarIds',
              'firstAvailableDatePerCalendarOnly',
            ],
            merge: mergeAvailabilities,
          },
        },
      },
      Facility: { fields: { hoursOfOperation: { merge: mergeDays } } },
      // These types have no id, and each query selects different fields.
      Viewer: { merge: true },
      User: { merge: true },
      Account: { merge: true },
      AvailabilityProviderDetails: {
        keyFields: ({ athenaId, shortAddress }) => `${athenaId}:${shortAddress}`,
      },
      Patient: {
        keyFields: [],
        fields: {
          appointments: relayStylePagination(['past', 'startDate', 'endDate']),
          providers: { merge: (_existing, incoming) => incoming },
        },
      },
    },
  });
