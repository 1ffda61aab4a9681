import { markOperationAsExpired } from '../../client/expiryMarks';

/**
 * After a booking or a cancellation no list of visits counts as fresh: the next screen asks the service. Where the
 * phone's storage fails, there are no marks to remove.
 */
export const forgetVisitLists = () => markOperationAsExpired('GET_VISIT_LIST').catch(() => undefined);
