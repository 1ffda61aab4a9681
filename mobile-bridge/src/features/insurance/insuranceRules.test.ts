/*
 * Checks which policy is picked for each rank and when a policy counts as inactive.
 */
import { format, subDays } from 'date-fns';
import type { Insurance } from './insurance.serviceLayer';
import { getFilteredInsurances, isInsuranceExpired } from './insuranceRules';

test('each order shows the policy that was checked last and isn’t cancelled', () => {
  const policies = [
    { insuranceId: 1, sequenceNumber: 3 },
    { insuranceId: 2, sequenceNumber: 3 },
    { insuranceId: 3, sequenceNumber: 2 },
    { insuranceId: 4, sequenceNumber: 2, eligibilityLastChecked: '2020-01-01' },
    { insuranceId: 5, sequenceNumber: 1, eligibilityLastChecked: '2024-01-01' },
    { insuranceId: 6, sequenceNumber: 1, eligibilityLastChecked: '2025-01-01' },
    { insuranceId: 7, sequenceNumber: 1, eligibilityLastChecked: '2026-01-01', cancelled: true },
    { insuranceId: 8, sequenceNumber: 4 },
    { insuranceId: 9 },
  ] as Insurance[];
  // For 1, policy 7 is cancelled and 6 was checked after 5. For 2, a dated check beats none. For
  // 3, neither was checked, so the first given wins. Number 4 and a missing number aren't wanted.
  expect(getFilteredInsurances(policies).map(({ insuranceId }) => insuranceId)).toEqual([6, 4, 1]);
});

/**
 * Counts back from today, so the expiry cases hold on whatever day they run.
 */
const daysAgo = (days: number) => format(subDays(new Date(), days), 'yyyy-MM-dd');

test.each([
  ['is active on its last day', { expirationDate: daysAgo(0) }, false],
  ['is inactive the day after', { expirationDate: daysAgo(1) }, true],
  ['is inactive when found ineligible', { eligibilityStatus: 'Ineligible' }, true],
])('a policy %s', (_, policy, isInactive) => {
  expect(isInsuranceExpired(policy as Insurance)).toBe(isInactive);
});
