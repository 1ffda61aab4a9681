import type { Insurance } from '../../insurance/insurance.serviceLayer';
import {
  type ClaimCharge,
  type ClaimRecord,
  type ClaimTransaction,
  isOpenClaim,
  type OpenClaim,
  TransactionDescription,
  TransactionType,
  TransferType,
} from './types';

const { PRIMARY_INSURANCE, SECONDARY_INSURANCE, PATIENT } = TransferType;
const { PAYMENT, ADJUSTMENT } = TransactionType;
const { COLLECT, RECOVERY, FEE } = TransactionDescription;

const sum = (entries: { amount: number | null }[]) =>
  entries.reduce((total, { amount }) => total + (amount ?? 0), 0);

const matching = (transferType: string, type: string, description?: string) => (posting: ClaimTransaction) =>
  posting.transferType === transferType &&
  posting.type === type &&
  (!description || posting.description === description);

const isPaymentOrFee = (posting: ClaimTransaction) =>
  (matching(PATIENT, PAYMENT)(posting) && (posting.amount ?? 0) < 0) ||
  matching(PATIENT, ADJUSTMENT, FEE)(posting);

/** The sums keep their signs: payments are negative. */
export const getBillSummary = (charges: ClaimCharge[]) => {
  const postings = charges.flatMap(({ transactions }) => transactions ?? []);
  const total = (...kind: Parameters<typeof matching>) => sum(postings.filter(matching(...kind)));
  const patientPayments = postings.filter(isPaymentOrFee).reverse();
  return {
    totalChargeLevelAmount: sum(charges),
    primaryInsurancePaid: total(PRIMARY_INSURANCE, PAYMENT),
    primaryInsuranceAdjustment: total(PRIMARY_INSURANCE, ADJUSTMENT),
    secondaryInsurancePaid: total(SECONDARY_INSURANCE, PAYMENT),
    secondaryInsuranceAdjustment: total(SECONDARY_INSURANCE, ADJUSTMENT),
    patientPaid: sum(patientPayments),
    patientAdjustment: total(PATIENT, ADJUSTMENT),
    patientPayments,
    sumCollect: total(PATIENT, ADJUSTMENT, COLLECT),
    sumRecovery: total(PATIENT, ADJUSTMENT, RECOVERY),
    sumFees: total(PATIENT, ADJUSTMENT, FEE),
  };
};

export type BillSummary = ReturnType<typeof getBillSummary>;

/** Only the charges above 0 count. */
export const summaryOf = ({ chargeLevelDetails }: ClaimRecord) =>
  getBillSummary(chargeLevelDetails?.filter(({ amount }) => (amount ?? 0) > 0) ?? []);

/**
 * Undefined for a bill without its amount. A balance in collection is no longer in `outstanding`:
 * the amount due is what was transferred, less what was recovered. Without a transfer it is unknown.
 */
export const amountDueOf = (claim: ClaimRecord) => {
  if (!isOpenClaim(claim)) return 0;
  if (!claim.isInCollection) return claim.outstanding ?? undefined;
  const { sumCollect, sumRecovery } = summaryOf(claim);
  return sumCollect ? -(sumCollect + sumRecovery) : undefined;
};

export const getTotalDueForAllOpenClaims = (claims: OpenClaim[]) =>
  claims.reduce((total, { amountDue = 0 }) => total + amountDue, 0);

/** A card payment is posted once for each charge that it covers. Its parts are merged into the first. */
export const groupPatientPaymentsById = (payments: ClaimTransaction[]) =>
  payments.flatMap(payment => {
    if (!payment.ePaymentId) return payment;
    const parts = payments.filter(({ ePaymentId }) => ePaymentId === payment.ePaymentId);
    return parts[0] === payment ? { ...payment, amount: sum(parts) } : [];
  });

export const getFormattedAmount = (amount: number) => {
  const magnitude = Math.abs(amount).toLocaleString('en-US', {
    minimumFractionDigits: 2,
    maximumFractionDigits: 3,
  });
  return `${amount < 0 && magnitude !== '0.00' ? '-' : ''}$${magnitude}`;
};

export const getInsuranceName = (id?: number | null, insurances?: Insurance[] | null) =>
  id ? insurances?.find(({ insuranceId }) => insuranceId === id)?.ircName : undefined;
