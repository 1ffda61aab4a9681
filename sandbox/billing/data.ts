import { dayBefore } from '../days';
import type { Patient } from '../patients/data';
import { perWorld } from '../world';
import { type Claim, type NewClaim, newClaim, nextId, outstandingOf, pay, post } from './ledger';

const insured = { primaryInsuranceId: 5001, providerId: 11 };

const paidClaim = (claim: NewClaim, method = 'MC/VISA') => {
  const paid = newClaim(claim);
  pay(paid, outstandingOf(paid), { daysAgo: (claim.daysAgo ?? 0) - 14, method });
  return paid;
};

const openClaims = () => {
  const inCollection = newClaim({
    ...insured,
    daysAgo: 300,
    dueDate: dayBefore(240),
    services: { 'Office visit': 400 },
  });
  post(inCollection.charges[0], 150, {
    amount: -80,
    description: 'COLLECT',
    transferType: 'p',
    type: 'ADJUSTMENT',
  });
  pay(inCollection, 30, { daysAgo: 100, method: 'CHECK' });

  const inInstalments = newClaim({
    ...insured,
    providerId: 12,
    departmentId: 102,
    daysAgo: 160,
    dueDate: dayBefore(10),
    services: { 'Cardiac catheterization': 9400 },
  });
  for (const [at, method] of ['MC/VISA', 'CASH', 'AMEX', 'HSA MC/VISA', 'DISCOVER'].entries()) {
    pay(inInstalments, 100 + at * 10, { daysAgo: 140 - at * 28, method });
  }

  const withFee = newClaim({ primaryInsuranceId: 5001, daysAgo: 78, services: { 'Office visit': 185 } });
  post(withFee.charges[0], 40, { amount: 15, description: 'FEE', transferType: 'p', type: 'ADJUSTMENT' });

  const threeCharges = newClaim({
    ...insured,
    secondaryInsuranceId: 5002,
    daysAgo: 45,
    dueDate: dayBefore(0),
    services: {
      'Blood pressure measure': 1,
      'Laboratory tests': 120,
      Electrocardiogram: 90,
      'Annual physical': 450,
    },
  });
  pay(threeCharges, 30, { daysAgo: 30 });

  return [
    inCollection,
    inInstalments,
    withFee,
    threeCharges,
    newClaim({
      ...insured,
      providerId: 13,
      daysAgo: 12,
      dueDate: dayBefore(-18),
      services: { 'Office visit': 210 },
    }),
    newClaim({
      primaryInsuranceId: 5001,
      departmentId: 201,
      daysAgo: 20,
      dueDate: dayBefore(-10),
      services: { 'Urgent care visit': 175 },
    }),
  ];
};

const paidClaims = () => {
  const claims = Array.from({ length: 12 }, (_, at) =>
    paidClaim(
      {
        ...insured,
        providerId: 11 + (at % 3),
        daysAgo: 780 - at * 60,
        services: { 'Office visit': 150 + at * 12.5 },
      },
      at % 4 ? 'MC/VISA' : 'CASH',
    ),
  );
  const overpaid = claims[5];
  pay(overpaid, 20, { daysAgo: 460 });
  post(overpaid.charges[0], 440, { amount: 20, description: 'MC/VISA', transferType: 'p', type: 'REFUND' });
  return claims;
};

const samples: Record<Patient['records'], () => Claim[]> = {
  many: () => [...paidClaims(), ...openClaims()],
  few: () => [
    paidClaim({ primaryInsuranceId: 5101, providerId: 11, daysAgo: 24, services: { 'Office visit': 160 } }),
  ],
  none: () => [],
};

export const claimsOf = perWorld(({ records }: Patient) => samples[records]());

const STATEMENT_COUNT = { many: 8, few: 0, none: 0 };

/** Oldest first. The oldest came from an earlier billing system, without its amount. */
export const statementsOf = perWorld(({ records }: Patient) =>
  Array.from({ length: STATEMENT_COUNT[records] }, (_, at) => ({
    statementId: nextId(),
    statementDate: dayBefore(215 - at * 30),
    lacksAmount: at === 0,
  })),
);
