/*
 * Holds the appointment search in account state and shares it through a context. Components read
 * the fields and call the setters from one object. Each setter passes `update` a function that
 * returns only the top-level part that changes, so the nested filters are copied here before they
 * are altered.
 */
import { createContext, type PropsWithChildren, use, useMemo } from 'react';
import type { GetAvailabilitiesQueryVariables } from '#/core/graphql/host.generated';
import type { DayOfWeek, Language, ProviderGender } from '#/core/schema/enumerations';
import { useAccountState } from '#/core/useAccountState';

/**
 * The page cursor `after` is left out because it belongs to a fetched list, not to the search.
 */
export type SearchVariables = Omit<
  GetAvailabilitiesQueryVariables,
  'after' | 'daysOfWeek' | 'flowSessionId'
> & {
  flowSessionId?: string | null;
  daysOfWeek?: DayOfWeek[] | null;
};

/** Filters the virtual urgent care providers, using the telehealth vendor's values. */
export interface TelehealthFilter {
  gender: 'Female' | 'Male' | null;
  language: string | null;
}

interface SearchState {
  variables: SearchVariables;
  /** Miles around the saved address. */
  geoRadius: number;
  telehealthFilter: TelehealthFilter;
}

/**
 * `hasProviderFilters` compares the radius with this value: 50 counts as unfiltered, 25 as a
 * filter.
 */
export const DEFAULT_GEO_RADIUS = 50;

const noSearch: SearchState = {
  variables: { querySelectedCalendarIds: false },
  geoRadius: DEFAULT_GEO_RADIUS,
  telehealthFilter: { gender: null, language: null },
};

const settersFor = (update: (change: (current: SearchState) => Partial<SearchState>) => void) => {
  // Starts from the current variables and overwrites only the given fields, so choosing a language
  // keeps the gender chosen before. A null field is stored as null, which clears that filter.
  const narrow = (fields: Partial<SearchVariables>) =>
    update(({ variables }) => ({ variables: { ...variables, ...fields } }));
  const narrowTelehealth = (fields: Partial<TelehealthFilter>) =>
    update(({ telehealthFilter }) => ({ telehealthFilter: { ...telehealthFilter, ...fields } }));

  return {
    // Replaces the variables as a whole, unlike the setters below: a filter missing from the
    // argument is gone afterwards.
    setVariables: (variables: SearchVariables) => update(() => ({ variables })),
    // Leaves `variables.geo`, which the query takes, as it is.
    setGeoRadius: (geoRadius: number) => update(() => ({ geoRadius })),
    setGender: (gender: ProviderGender | null) => narrow({ gender }),
    setLanguage: (language: Language | null) => narrow({ language }),
    setMinStartDate: (minStartDate: string | null) => narrow({ minStartDate }),
    setDaysOfWeek: (daysOfWeek: DayOfWeek[]) => narrow({ daysOfWeek }),
    setTelehealthFilter: (filter: TelehealthFilter) => update(() => ({ telehealthFilter: { ...filter } })),
    setTelehealthGender: (gender: TelehealthFilter['gender']) => narrowTelehealth({ gender }),
    setTelehealthLanguage: (language: string) => narrowTelehealth({ language }),
  };
};

/**
 * Outside the provider, components read the empty search and setters that do nothing, without an
 * error.
 */
const AvailabilitySearchContext = createContext({ ...noSearch, ...settersFor(() => {}) });

/** Provides the appointment search and the virtual urgent care filter. */
export const AvailabilitySearchProvider = ({ children }: PropsWithChildren) => {
  const [search, update] = useAccountState(noSearch);
  // Keeps the setters' identity while `update` stays the same, so effects that depend on them
  // don't rerun on each search change.
  const setters = useMemo(() => settersFor(update), [update]);
  const value = useMemo(() => ({ ...search, ...setters }), [search, setters]);

  return <AvailabilitySearchContext value={value}>{children}</AvailabilitySearchContext>;
};

export const useAvailabilitySearch = () => use(AvailabilitySearchContext);
