import { isPast } from '../../../formats';
import { type Claim, isOpenClaim } from './types';

interface BillStatus {
  /** Undefined if a part of the bill is missing. */
  status?: 'paid' | 'inCollections' | 'dueNow' | 'overdue' | 'due';
  /** Only where the status goes by it: in collections it no longer counts. */
  dueDate?: string;
}

export const billStatus = (claim: Claim): BillStatus => {
  if (!isOpenClaim(claim)) return { status: 'paid' };
  const { amountDue, isInCollection, dueDate } = claim;
  if (isInCollection) return { status: 'inCollections' };
  if (amountDue === undefined) return {};
  if (!dueDate) return { status: 'dueNow' };
  return { status: isPast(dueDate) ? 'overdue' : 'due', dueDate };
};

/** Whether a bill's due date has passed, in collections too. */
export const isOverdue = (claim: Claim) =>
  isOpenClaim(claim) && Boolean(claim.dueDate && isPast(claim.dueDate));
