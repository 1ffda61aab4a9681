import { amountDueOf, getBillSummary, getFormattedAmount, groupPatientPaymentsById } from './amounts';
import type { ClaimCharge, ClaimTransaction, OpenClaim } from './types';

const posting = (transferType: string, type: string, amount: number, description = '') =>
  ({ transferType, type, amount, description }) as ClaimTransaction;
const charge = (amount: number, ...transactions: ClaimTransaction[]) =>
  ({ amount, transactions }) as ClaimCharge;

test.each([
  [posting('1', 'PAYMENT', -60), { primaryInsurancePaid: -60 }],
  [posting('1', 'ADJUSTMENT', -20), { primaryInsuranceAdjustment: -20 }],
  [posting('2', 'PAYMENT', -5), { secondaryInsurancePaid: -5 }],
  [posting('2', 'ADJUSTMENT', -4), { secondaryInsuranceAdjustment: -4 }],
  [posting('p', 'PAYMENT', -10), { patientPaid: -10 }],
  [posting('p', 'PAYMENT', 10), {}],
  [posting('p', 'REFUND', 10), {}],
  [posting('p', 'ADJUSTMENT', 15, 'FEE'), { sumFees: 15, patientPaid: 15, patientAdjustment: 15 }],
  [posting('p', 'ADJUSTMENT', -80, 'COLLECT'), { sumCollect: -80, patientAdjustment: -80 }],
  [posting('p', 'ADJUSTMENT', -3, 'DEDUCTIBLE'), { patientAdjustment: -3 }],
])('%j counts as %j', (transaction, sums) => {
  const { patientPayments, ...summary } = getBillSummary([charge(100, transaction)]);
  expect(Object.fromEntries(Object.entries(summary).filter(([, value]) => value))).toEqual({
    totalChargeLevelAmount: 100,
    ...sums,
  });
  expect(patientPayments).toHaveLength('patientPaid' in sums ? 1 : 0);
});

test('a claim in collection is due its unrecovered amount, regardless of `outstanding`', () => {
  const collect = posting('p', 'ADJUSTMENT', -80, 'COLLECT');
  const inCollection = {
    __typename: 'OpenClaim',
    isInCollection: true,
    outstanding: 7,
    chargeLevelDetails: [charge(80, collect, posting('p', 'ADJUSTMENT', 30, 'RECOVERY')), charge(0, collect)],
  } as OpenClaim;
  expect(amountDueOf(inCollection)).toBe(50);
  expect(amountDueOf({ ...inCollection, isInCollection: false })).toBe(7);
  const withoutPostings = [{ ...charge(80), transactions: null }];
  expect(amountDueOf({ ...inCollection, chargeLevelDetails: withoutPostings })).toBeUndefined();
});

test.each([
  [[7, 7, 7], [-3]],
  [
    [7, 8, 7],
    [-2, -1],
  ],
  [
    [0, 0, null, null],
    [-1, -1, -1, -1],
  ],
])('payments of one dollar with the ids %j are listed as %j', (ids, amounts) => {
  const payments = ids.map(ePaymentId => ({ ePaymentId, amount: -1 }) as ClaimTransaction);
  expect(groupPatientPaymentsById(payments).map(({ amount }) => amount)).toEqual(amounts);
});

test.each([
  [1234.5, '$1,234.50'],
  [12.3456, '$12.346'],
  [-25, '-$25.00'],
  [0.3 - 0.1 - 0.2, '$0.00'],
])('formats %d as %s', (amount, text) => {
  expect(getFormattedAmount(amount)).toBe(text);
});
