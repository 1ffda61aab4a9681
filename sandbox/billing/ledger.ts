import { dayBefore } from '../days';

interface Posting {
  transactionId: number;
  /** What lowers the balance is negative. */
  amount: number;
  date: string;
  transferType: '1' | '2' | 'p';
  type: 'PAYMENT' | 'ADJUSTMENT' | 'REFUND';
  description: string;
  ePaymentId?: number;
}

interface Charge {
  chargeId: number;
  amount: number;
  description: string;
  transactions: Posting[];
}

/** Every figure of a bill follows from its charges and their postings. */
export interface Claim {
  claimId: number;
  serviceDate: string;
  dueDate?: string;
  departmentId: number;
  providerId?: number;
  primaryInsuranceId?: number;
  secondaryInsuranceId?: number;
  charges: Charge[];
}

let lastId = 880_000;
export const nextId = () => ++lastId;

export const sum = (entries: { amount: number }[]) =>
  Math.round(entries.reduce((total, { amount }) => total + amount, 0) * 100) / 100;

export const postingsOf = ({ charges }: Claim) => charges.flatMap(({ transactions }) => transactions);

const balanceOf = (charge: Charge) => sum([charge, ...charge.transactions]);

export const outstandingOf = (claim: Claim) => sum([...claim.charges, ...postingsOf(claim)]);

export const patientPaidOf = (postings: Posting[]) =>
  sum(postings.filter(({ transferType, type }) => transferType === 'p' && type !== 'ADJUSTMENT'));

const isCollection = ({ description }: Posting) => description === 'COLLECT' || description === 'RECOVERY';

export const isInCollection = (claim: Claim) => sum(postingsOf(claim).filter(isCollection)) < 0;

/** What the patient owed on that day, to the practice or to its collection agency. */
export const owedOn = (claim: Claim, day: string) =>
  claim.serviceDate > day
    ? 0
    : sum([
        ...claim.charges,
        ...postingsOf(claim).filter(posting => posting.date <= day && !isCollection(posting)),
      ]);

export const isOpen = (claim: Claim) => outstandingOf(claim) > 0 || isInCollection(claim);

export const post = (charge: Charge, daysAgo: number, posting: Omit<Posting, 'transactionId' | 'date'>) =>
  void charge.transactions.push({ transactionId: nextId(), date: dayBefore(daysAgo), ...posting });

/** Spreads a patient's payment over the charges, first to last. The parts of a card payment share one `ePaymentId`. */
export const pay = (claim: Claim, amount: number, { daysAgo = 0, method = 'MC/VISA' } = {}) => {
  const ePaymentId = ['CASH', 'CHECK'].includes(method) ? undefined : nextId();
  let left = amount;
  // What the agency recovers returns to the practice's balance, which the payment then settles.
  if (isInCollection(claim))
    post(claim.charges[0], daysAgo, {
      amount,
      description: 'RECOVERY',
      transferType: 'p',
      type: 'ADJUSTMENT',
    });
  for (const charge of claim.charges) {
    const part = charge === claim.charges.at(-1) ? left : Math.min(left, balanceOf(charge));
    if (part <= 0) continue;
    post(charge, daysAgo, {
      amount: -part,
      transferType: 'p',
      type: 'PAYMENT',
      description: method,
      ePaymentId,
    });
    left = sum([{ amount: left }, { amount: -part }]);
  }
};

export type NewClaim = Partial<Omit<Claim, 'charges'>> & {
  daysAgo?: number;
  services: Record<string, number>;
};

/** A primary insurer takes a fifth off each charge and pays three fifths; a secondary one pays a tenth. */
export const newClaim = ({ daysAgo = 0, services, ...given }: NewClaim): Claim => {
  const charges = Object.entries(services).map(
    ([description, amount]): Charge => ({ chargeId: nextId(), description, amount, transactions: [] }),
  );
  for (const charge of charges) {
    const settle = (transferType: '1' | '2', type: Posting['type'], share: number) =>
      post(charge, daysAgo, {
        transferType,
        type,
        amount: sum([{ amount: -charge.amount * share }]),
        description: type === 'PAYMENT' ? 'ACH' : 'CONTRACTUAL',
      });
    if (given.primaryInsuranceId) {
      settle('1', 'ADJUSTMENT', 0.2);
      settle('1', 'PAYMENT', 0.6);
    }
    if (given.secondaryInsuranceId) settle('2', 'PAYMENT', 0.1);
  }
  return { claimId: nextId(), serviceDate: dayBefore(daysAgo), departmentId: 101, ...given, charges };
};
