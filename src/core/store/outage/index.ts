/*
 * Counts how often each place has shown its outage banner, and keeps the counts across restarts.
 * `outagesLoad` brings back the stored entries and counts one more showing, `mergeOutages` brings
 * in the current outages, and a dismissal sets the count to the limit. The reducer writes the
 * whole slice to storage after its own actions, so load first: a merge or dismissal before that
 * overwrites the stored counts.
 */
import type { UnknownAction } from 'redux';
import { GLOBAL_RESET, type Thunk } from '#/core/store/global';
import { readStored, writeStored } from '#/core/store/persistence';

/** How often an outage banner was seen on one screen. */
interface OutageSeen {
  /** The place that shows the banner, which is also the entry's key. */
  name: string;
  outageId: string;
  occurrences: number;
}

type OutagesSeen = Record<string, OutageSeen>;

type State = { outage: OutagesSeen };

/** Views are counted up to this limit; a dismissal jumps to it. */
export const DISMISSED = 3;

const STORAGE_KEY = 'KOLO::OUTAGE';

export const types = {
  LOAD_OUTAGES: 'OUTAGE::LOAD_OUTAGES',
  MERGE_OUTAGES: 'OUTAGE::MERGE_OUTAGES',
  DISMISS_OUTAGE: 'OUTAGE::DISMISS_OUTAGE',
  UPDATE_OUTAGES: 'OUTAGE::UPDATE_OUTAGES',
} as const;

const setOutages = (outages: OutagesSeen) => ({ type: types.LOAD_OUTAGES, payload: outages });
const updateKeys = () => ({ type: types.UPDATE_OUTAGES });

const outagesLoad = (): Thunk<Promise<void>> => async dispatch => {
  dispatch(setOutages((await readStored<OutagesSeen>(STORAGE_KEY)) ?? {}));
  // Loading counts as a showing: a stored count of 1 becomes 2, and 3 stays 3.
  dispatch(updateKeys());
};

export const actions = {
  setOutages,
  mergeOutages: (outages: OutagesSeen) => ({ type: types.MERGE_OUTAGES, payload: outages }),
  dismissOutage: ({ name, outageId }: { name: string; outageId: string }) => ({
    type: types.DISMISS_OUTAGE,
    payload: { name, outageId },
  }),
  updateKeys,
  outagesLoad,
};

export const selectors = { outageSelector: ({ outage }: State) => outage };

type OutageAction =
  | { type: typeof types.LOAD_OUTAGES | typeof types.MERGE_OUTAGES; payload: OutagesSeen }
  | { type: typeof types.DISMISS_OUTAGE; payload?: { name: string; outageId: string } }
  | { type: typeof types.UPDATE_OUTAGES };

const mapEntries = (outages: OutagesSeen, change: (entry: OutageSeen, key: string) => OutageSeen) =>
  Object.fromEntries(Object.entries(outages).map(([key, entry]) => [key, change(entry, key)]));

const changed = (seen: OutagesSeen, action: OutageAction): OutagesSeen => {
  switch (action.type) {
    case types.LOAD_OUTAGES:
      return { ...action.payload };
    case types.MERGE_OUTAGES:
      // The payload's own counts are ignored. If "a" was seen 3 times at a place, merging "a"
      // keeps 3, while merging "b" starts at 0. Places missing from the payload keep their
      // entries.
      return {
        ...seen,
        ...mapEntries(action.payload, ({ name, outageId }, key) => ({
          name,
          outageId,
          occurrences: seen[key]?.outageId === outageId ? seen[key].occurrences : 0,
        })),
      };
    case types.DISMISS_OUTAGE: {
      if (!action.payload) return seen;
      const { name, outageId } = action.payload;
      return { ...seen, [name]: { ...seen[name], name, outageId, occurrences: DISMISSED } };
    }
    case types.UPDATE_OUTAGES:
      // Raises the entries of all places at once; from 1, three updates give 2, 3 and 3.
      return mapEntries(seen, entry => ({
        ...entry,
        occurrences: Math.min(entry.occurrences + 1, DISMISSED),
      }));
  }
};

const isOutageAction = (action: UnknownAction): action is OutageAction =>
  Object.values<string>(types).includes(action.type);

const initialState: OutagesSeen = {};

export default (state: OutagesSeen = initialState, action: UnknownAction): OutagesSeen => {
  // Returns before the write below, so the stored counts survive a reset and can be loaded again.
  if (action.type === GLOBAL_RESET) return initialState;
  if (!isOutageAction(action)) return state;
  const next = changed(state, action);
  writeStored(STORAGE_KEY, next);
  return next;
};
