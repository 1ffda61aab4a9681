import type { AmwellEvent } from '@wren/device';

/** How a visit ended: completed, left by the patient, or failed, given as the reason's translation key. */
export type VisitOutcome = 'finished' | 'left' | 'providerDecline' | 'paymentMethodDeclined' | 'unknownError';

const afterFailedVisit = (endReason: AmwellEvent['endReason']): VisitOutcome | undefined => {
  if (endReason === 'CONSUMER_CANCEL') return 'left';
  if (endReason === 'PROVIDER_DECLINE') return 'providerDecline';
  const isTransferred =
    endReason === 'ASSISTANT_DECLINE_AND_TRANSFER' || endReason === 'PROVIDER_DECLINE_AND_TRANSFER';
  return endReason && !isTransferred ? 'unknownError' : undefined;
};

/** Undefined for an event that doesn't end the visit. */
export const visitOutcomeOf = ({
  eventName,
  endReason,
  visitSuccessful,
}: AmwellEvent): VisitOutcome | undefined => {
  switch (eventName) {
    case 'readyForSummary':
      return 'finished';
    case 'canceled':
    case 'failed':
      return 'left';
    case 'waitingRoomEnded':
      if (endReason === 'PROVIDER_DECLINE') return 'providerDecline';
      return endReason ? 'unknownError' : undefined;
    case 'timedOut':
    case 'providerGone':
      return endReason ? 'unknownError' : undefined;
    case 'visitDidComplete':
      if (visitSuccessful === 'TRUE') return 'finished';
      return visitSuccessful === 'FALSE' ? afterFailedVisit(endReason) : undefined;
    case 'paymentMethodDeclined':
      return 'paymentMethodDeclined';
    default:
      return undefined;
  }
};
