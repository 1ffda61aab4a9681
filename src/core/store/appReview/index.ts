/*
 * Keeps the moments that decide whether the app may ask for a store review, in the store and in
 * device storage. A setter writes its moment to storage and returns the action that puts it in the
 * slice. `appReviewLoad` replays the stored moments through the same setters, between the actions
 * that switch `isLoading` on and off, so readers should wait until it is false before judging a
 * moment absent.
 */
import { createSelector } from 'reselect';
import StorageKeys from '#/core/StorageKeys';
import type { Thunk } from '#/core/store/global';
import { mergingReducer } from '#/core/store/mergingReducer';
import { readStored, writeStored } from '#/core/store/persistence';

/** A `Date` when just recorded, an ISO string when restored from storage. */
type Moment = Date | string;

/** Positive moments, after which the app may ask for a store review. */
interface ReviewMoments {
  amwellVisit?: Moment;
  athenaVisit?: Moment;
  labResults?: Moment;
  scheduleAppointment?: Moment;
}

export interface AppReview extends ReviewMoments {
  lastPrompted?: Moment;
  isLoading: boolean;
}

type State = { appReview: AppReview };

export const types = {
  SET_AMWELL_VISIT: 'APP_REVIEW::SET_AMWELL_VISIT',
  SET_ATHENA_VISIT: 'APP_REVIEW::SET_ATHENA_VISIT',
  SET_LAB_RESULTS: 'APP_REVIEW::SET_LAB_RESULTS',
  SET_SCHEDULE_APPOINTMENT: 'APP_REVIEW::SET_SCHEDULE_APPOINTMENT',
  SET_LAST_PROMPTED: 'APP_REVIEW::SET_LAST_PROMPTED',
  SET_LOADING_STARTED: 'APP_REVIEW::SET_LOADING_STARTED',
  SET_LOADING_FINISHED: 'APP_REVIEW::SET_LOADING_FINISHED',
} as const;

/**
 * The action type, the field and the storage key must belong together: with a wrong key, a moment
 * would come back in another field after a restart.
 */
const momentSetter =
  (type: string, field: keyof ReviewMoments | 'lastPrompted', storageKey: string) => (moment: Moment) => {
    // An empty moment isn't written, so the stored one stays and is restored by the next load.
    if (moment) writeStored(storageKey, moment);
    return { type, payload: { [field]: moment } };
  };

const setAmwellVisit = momentSetter(
  types.SET_AMWELL_VISIT,
  'amwellVisit',
  StorageKeys.APP_REVIEW_AMWELL_VISIT,
);
const setAthenaVisit = momentSetter(
  types.SET_ATHENA_VISIT,
  'athenaVisit',
  StorageKeys.APP_REVIEW_ATHENA_VISIT,
);
const setLabResults = momentSetter(types.SET_LAB_RESULTS, 'labResults', StorageKeys.APP_REVIEW_LAB_RESULTS);
const setScheduleAppointment = momentSetter(
  types.SET_SCHEDULE_APPOINTMENT,
  'scheduleAppointment',
  StorageKeys.APP_REVIEW_SCHEDULE_APPOINTMENT,
);
const setLastPrompted = momentSetter(
  types.SET_LAST_PROMPTED,
  'lastPrompted',
  StorageKeys.APP_REVIEW_LAST_PROMPTED,
);
const setLoadingStarted = () => ({ type: types.SET_LOADING_STARTED, payload: { isLoading: true } });
const setLoadingFinished = () => ({ type: types.SET_LOADING_FINISHED, payload: { isLoading: false } });

/**
 * Each key stands beside the setter that writes to that same key. A new kind of moment needs an
 * entry here too, or it would be saved but never restored.
 */
const stored = [
  [StorageKeys.APP_REVIEW_AMWELL_VISIT, setAmwellVisit],
  [StorageKeys.APP_REVIEW_ATHENA_VISIT, setAthenaVisit],
  [StorageKeys.APP_REVIEW_LAB_RESULTS, setLabResults],
  [StorageKeys.APP_REVIEW_SCHEDULE_APPOINTMENT, setScheduleAppointment],
  [StorageKeys.APP_REVIEW_LAST_PROMPTED, setLastPrompted],
] as const;

const appReviewLoad = (): Thunk<Promise<ReturnType<typeof setLoadingFinished>>> => async dispatch => {
  dispatch(setLoadingStarted());
  // The reads run one at a time, and a key without a moment leaves its field unset. The setter
  // also writes a restored moment again, under the key it came from.
  for (const [key, setMoment] of stored) {
    const moment = await readStored<string>(key);
    if (moment) dispatch(setMoment(moment));
  }
  return dispatch(setLoadingFinished());
};

export const actions = {
  setAmwellVisit,
  setAthenaVisit,
  setLabResults,
  setScheduleAppointment,
  setLastPrompted,
  setLoadingStarted,
  setLoadingFinished,
  appReviewLoad,
};

const appReviewSelector = ({ appReview }: State) => appReview;

/**
 * `appReviewActionsSelector` leaves out `lastPrompted` and `isLoading`. It returns the same object
 * until the slice is replaced, and then a new one even if the four moments are equal.
 */
export const selectors = {
  appReviewSelector,
  appReviewActionsSelector: createSelector(
    appReviewSelector,
    ({ amwellVisit, athenaVisit, labResults, scheduleAppointment }): ReviewMoments => ({
      amwellVisit,
      athenaVisit,
      labResults,
      scheduleAppointment,
    }),
  ),
  lastPromptedSelector: ({ appReview }: State) => appReview.lastPrompted,
  isLoadingSelector: ({ appReview }: State) => appReview.isLoading,
};

/**
 * Starting as loading keeps "no moments yet" distinct from "not read yet".
 */
const initialState: AppReview = { isLoading: true };

export default mergingReducer(initialState, types);
