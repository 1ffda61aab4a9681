/*
 * Holds four independent flags about a telehealth visit, in memory only. An action carries a
 * single flag, which the shared reducer merges into the slice, so the other three stay as they
 * were. Nothing is derived: marking the patient as authenticated, for instance, doesn't clear
 * `authExpired`, so a caller that wants both changed dispatches both. A global reset turns all
 * four off.
 */
import { mergingReducer } from '#/core/store/mergingReducer';

/** The state of an urgent-care video visit; "FFA" is the first available provider. */
interface Telehealth {
  isFFA: boolean;
  ffaSearching: boolean;
  /** The telehealth session has expired and must be renewed. */
  authExpired: boolean;
  isAmwellAuthenticated: boolean;
}

type State = { telehealth: Telehealth };

export const types = {
  SET_FFA: 'TELEHEALTH::SET_FFA',
  SET_FFA_SEARCHING: 'TELEHEALTH::SET_FFA_SEARCHING',
  SET_AUTH_EXPIRED: 'TELEHEALTH::SET_AUTH_EXPIRED',
  SET_AMWELL_AUTHENTICATED: 'TELEHEALTH::SET_AMWELL_AUTHENTICATED',
} as const;

/**
 * The payload's key must match the field's name in the state, because the reducer merges it as it
 * is.
 */
export const actions = {
  setFFA: (isFFA: boolean) => ({ type: types.SET_FFA, payload: { isFFA } }),
  setFFASearching: (ffaSearching: boolean) => ({ type: types.SET_FFA_SEARCHING, payload: { ffaSearching } }),
  setAuthExpired: (authExpired: boolean) => ({ type: types.SET_AUTH_EXPIRED, payload: { authExpired } }),
  setAmwellAuthenticated: (isAmwellAuthenticated: boolean) => ({
    type: types.SET_AMWELL_AUTHENTICATED,
    payload: { isAmwellAuthenticated },
  }),
};

export const selectors = {
  telehealthSelector: ({ telehealth }: State) => telehealth,
  isFFASelector: ({ telehealth }: State) => telehealth.isFFA,
  isFFASearchingSelector: ({ telehealth }: State) => telehealth.ffaSearching,
  isAuthExpiredSelector: ({ telehealth }: State) => telehealth.authExpired,
  isAmwellAuthenticatedSelector: ({ telehealth }: State) => telehealth.isAmwellAuthenticated,
};

const initialState: Telehealth = {
  isFFA: false,
  ffaSearching: false,
  authExpired: false,
  isAmwellAuthenticated: false,
};

export default mergingReducer(initialState, types);
