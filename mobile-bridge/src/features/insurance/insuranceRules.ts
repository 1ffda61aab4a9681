import { isPast, newestFirst } from '../../formats';
import type { Insurance } from './insurance.serviceLayer';

/** A policy's `sequenceNumber`. */
export const InsuranceType = { PRIMARY: 1, SECONDARY: 2, TERTIARY: 3 } as const;

export const isInsuranceExpired = ({ eligibilityStatus, expirationDate, cancelled }: Insurance) =>
  eligibilityStatus === 'Ineligible' ||
  Boolean(expirationDate && isPast(expirationDate)) ||
  Boolean(cancelled);

/** For each wanted order, the policy that was checked last and isn't cancelled; the primary one first. */
export const getFilteredInsurances = (
  insurances: Insurance[],
  orders: number[] = Object.values(InsuranceType),
) => {
  const candidates = newestFirst(
    insurances.filter(({ cancelled }) => !cancelled),
    policy => policy.eligibilityLastChecked,
  );
  return [...orders]
    .sort()
    .flatMap(order => candidates.find(({ sequenceNumber }) => sequenceNumber === order) ?? []);
};
