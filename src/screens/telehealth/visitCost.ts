import { type AmwellVisitCost, crashLog, errorCodeOf } from '@wren/device';

export const costTextOf = ({ expectedCost }: AmwellVisitCost) => expectedCost.toFixed(2);

export const isCovered = (cost: AmwellVisitCost) => cost.eligibilityRequestStatus === 'COVERED';

/** Adds the cost to crash reports. */
export const logCost = (cost: AmwellVisitCost) =>
  void crashLog.setAttribute('telehealth_visit_cost', costTextOf(cost));

export const isProviderOffline = (error: unknown) => errorCodeOf(error) === 'PROVIDER_OFFLINE';

/** After such a `buildVisit` error the visit still exists, at the self-pay price. */
export const isEligibilityError = (error: unknown) => {
  const code = errorCodeOf(error);
  return code === 'VALIDATION_BAD_ELIG_INFO' || code === 'VALIDATION_ELIG_EXCEPTION';
};
