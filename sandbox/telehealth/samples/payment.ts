/*
 * Defines what a simulated visit costs and which insurance plans, coupons and card change that.
 * The self-pay cost is the base, and a plan lists only the fields in which it differs. Some plans
 * also carry the error code with which their use is refused.
 */
import type { AmwellHealthPlan, AmwellVisitCost, AWSDKErrorCode } from '../contract';

/**
 * The amount is in dollars. The coupon FREEVISIT takes off exactly this much, so the two should
 * change together.
 */
export const selfPay: AmwellVisitCost = {
  expectedCost: 79,
  eligibilityRequestStatus: 'EMPTY',
  canApplyCouponCode: true,
  isBillingDeferred: false,
};

interface Plan extends AmwellHealthPlan {
  /** How a visit's cost differs from self-pay. */
  cost: Partial<AmwellVisitCost>;
  /**
   * Absent for plans that are accepted. GRANITE is accepted without covering anything: it sets no
   * `expectedCost`, so the visit stays at $79.
   */
  refusal?: AWSDKErrorCode;
}

/**
 * `as const` keeps the status as a literal type; as a plain string it wouldn't fit the `cost` of a
 * `Plan` when spread.
 */
const covered = { eligibilityRequestStatus: 'COVERED', canApplyCouponCode: false } as const;

export const plans: Plan[] = [
  {
    name: 'Evergreen Complete',
    qualifier: 'EVERGREEN',
    usesSuffix: false,
    cost: { ...covered, expectedCost: 0 },
  },
  {
    name: 'Bluewater Family Plan',
    qualifier: 'BLUEWATER',
    usesSuffix: true,
    cost: { ...covered, expectedCost: 20 },
  },
  {
    name: 'Granite Basic',
    qualifier: 'GRANITE',
    usesSuffix: false,
    cost: { eligibilityRequestStatus: 'NOT_COVERED' },
  },
  {
    name: 'Lantern Mutual',
    qualifier: 'LANTERN',
    usesSuffix: false,
    cost: { eligibilityRequestStatus: 'REQUEST_VALIDATION_RESPONSE' },
    refusal: 'VALIDATION_BAD_ELIG_INFO',
  },
  {
    name: 'Meridian Select',
    qualifier: 'MERIDIAN',
    usesSuffix: false,
    cost: { eligibilityRequestStatus: 'FAILED' },
    refusal: 'VALIDATION_ELIG_EXCEPTION',
  },
  {
    name: 'Tamarack Employee Health',
    qualifier: 'TAMARACK',
    usesSuffix: false,
    cost: { ...covered, expectedCost: 0, isBillingDeferred: true },
  },
];

export const relationships = ['Self', 'Spouse', 'Child', 'Other'];

/** Dollars off, by code. */
export const coupons = new Map([
  ['FEELBETTER', 20],
  ['FREEVISIT', 79],
]);

/**
 * The one card number that is set aside for trying out a refused payment.
 */
export const declinedCard = '4000000000000002';
