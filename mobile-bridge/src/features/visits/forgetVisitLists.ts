import { markOperationAsExpired } from '../../client/expiryMarks';
import { sharedClient } from '../../client/sharedClient';
import { refetchOnScreen } from '../../queries/refetchOnScreen';

/** All queries that name the patient's coming visits. */
const LISTS = [
  'GET_VISIT_LIST',
  'GET_CARE_SUMMARY_DETAIL',
  'GET_BILLING_APPOINTMENTS',
  'SUGGESTED_PROVIDERS',
];

/** Expires all visit lists after a booking or cancellation, so that the next screen refetches. */
export const forgetVisitLists = () => Promise.all(LISTS.map(markOperationAsExpired));

/** Also reloads the lists that are open, such as the one on home: for bookings, and when an outcome is unclear. */
export const reloadVisitLists = async () => {
  await forgetVisitLists();
  refetchOnScreen(sharedClient.newest(), LISTS);
};
