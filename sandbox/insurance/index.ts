/*
 * Serves sample insurance policies, chosen by the `records` setting of the patient.
 */
import type { Resolvers } from '../capability';
import { dayBefore } from '../days';
import type { Patient } from '../patients/data';

interface Policy {
  insuranceId: number;
  sequenceNumber?: number;
  insurancePlanName: string;
  /** The payer, as bills name it. */
  ircName?: string;
  insuranceIdNumber?: string;
  policyNumber?: string;
  eligibilityStatus?: 'Eligible' | 'Ineligible' | 'Unverified';
  eligibilityLastChecked?: string;
  expirationDate?: string;
  cancelled?: boolean;
}

/**
 * Derives the name and numbers from the arguments: 5101 with 'Meridian' and 'Select' gives the
 * plan 'Meridian Select', the id number 'MER51014417' and the policy number '05101'.
 */
const policy = (
  insuranceId: number,
  sequenceNumber: number,
  ircName: string,
  plan: string,
  checkedDaysAgo: number,
): Policy => ({
  insuranceId,
  sequenceNumber,
  ircName,
  insurancePlanName: `${ircName} ${plan}`,
  insuranceIdNumber: `${ircName.slice(0, 3).toUpperCase()}${insuranceId}4417`,
  policyNumber: `0${insuranceId}`,
  eligibilityStatus: 'Eligible',
  eligibilityLastChecked: dayBefore(checkedDaysAgo),
});

const samples: Record<Patient['records'], () => Policy[]> = {
  // Not in order of `sequenceNumber`, and three policies share the number 1. The expired and the
  // cancelled one still carry the status 'Eligible' from `policy`, so the status alone doesn't
  // show that a policy is current. The self-pay entry has no payer, numbers or eligibility.
  many: () => [
    { ...policy(5002, 2, 'Bluewater', 'Medicare Supplement Plan G', 70), expirationDate: dayBefore(30) },
    policy(5003, 1, 'Granite', 'Basic HMO', 400),
    policy(5001, 1, 'Evergreen', 'Complete Advantage Preferred Provider Organization (PPO)', 9),
    { ...policy(5004, 1, 'Lantern', 'Mutual Gold', 2), cancelled: true },
    { insuranceId: 5005, sequenceNumber: 3, insurancePlanName: '*SELF PAY*' },
  ],
  few: () => [policy(5101, 1, 'Meridian', 'Select', 24)],
  none: () => [],
};

export const serviceLayer = {
  Patient: { insurances: ({ records }: Patient) => samples[records]() },
} satisfies Resolvers;
