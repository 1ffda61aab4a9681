import { markOperationAsExpired } from '../../client/expiryMarks';

/**
 * Expires all visit lists after a booking or cancellation, so that the next screen refetches. If storage
 * fails, there are no marks to remove.
 */
export const forgetVisitLists = () => markOperationAsExpired('GET_VISIT_LIST').catch(() => undefined);
