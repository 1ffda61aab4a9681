import { markOperationAsExpired } from '../../client/expiryMarks';
import { sharedClient } from '../../client/sharedClient';
import { refetchOnScreen } from '../../queries/refetchOnScreen';

const LIST = 'GET_VISIT_LIST';

/** Expires all visit lists after a booking or cancellation, so that the next screen refetches. */
export const forgetVisitLists = () => markOperationAsExpired(LIST);

/** Also reloads the lists that are open, such as the one on home: for bookings, and when an outcome is unclear. */
export const reloadVisitLists = async () => {
  await forgetVisitLists();
  refetchOnScreen(sharedClient.newest(), [LIST]);
};
