import { CombinedGraphQLErrors } from '@apollo/client';
import { claimsOf } from './lists';
import type { ClaimRecord } from './types';

const bill = (claimId: number, fields?: object) =>
  ({ __typename: 'OpenClaim', claimId, isInCollection: null, outstanding: 35, ...fields }) as ClaimRecord;
const read = (claimsOpen: ({ claims: (ClaimRecord | null)[] | null } | null)[], error?: Error) =>
  claimsOf({ data: { patient: { claimsOpen } }, error }, 'claimsOpen');
const failedAt = (path: (string | number)[], status_code = 500) =>
  new CombinedGraphQLErrors({
    errors: [{ message: 'Failed', path: ['patient', 'claimsOpen', ...path], extensions: { status_code } }],
  });

test.each([
  ['a failed group of bills leaves', [0, 'claims'], 500, false],
  ['a failed amount leaves', [0, 'claims', 0, 'outstanding'], 500, false],
  ['a failed provider’s name doesn’t leave', [0, 'claims', 0, 'provider', 'displayName'], 500, true],
  ['“not found” doesn’t leave', [0, 'claims'], 404, true],
])('%s the total unknown', (_, path, status, isComplete) => {
  expect(read([{ claims: [bill(1)] }], failedAt(path, status)).isComplete).toBe(isComplete);
});

test.each([
  ['no flag and nothing outstanding', { outstanding: 0 }, 0],
  ['no amount', { outstanding: null }, undefined],
  ['no transfer to the collection that it is in', { isInCollection: true }, undefined],
])('a bill with %s is due %s', (_, fields, amountDue) => {
  const { claims, isComplete } = read([{ claims: [bill(1, fields)] }]);
  expect(claims[0].amountDue).toBe(amountDue);
  expect(isComplete).toBe(amountDue !== undefined);
});

test('the bills that arrived are kept, newest first, and a missing one is noticed without its error', () => {
  const missing = [[{ claims: [bill(1), null] }], [null, { claims: [bill(1)] }]];
  for (const groups of missing) {
    expect(read(groups)).toMatchObject({ claims: [{ claimId: 1 }], isComplete: false });
  }
  const all = read([{ claims: [bill(1)] }, { claims: null }, { claims: [bill(2)] }]);
  expect(all).toMatchObject({ claims: [{ claimId: 2 }, { claimId: 1 }], isComplete: true });
  expect(read([{ claims: [null] }]).state).not.toBe('empty');
});

test('a bill of which any part failed has neither an amount nor sums', () => {
  const charges = { chargeLevelDetails: [{ amount: null }] };
  const path = [0, 'claims', 1, 'chargeLevelDetails', 0, 'amount'];
  expect(read([{ claims: [bill(1), bill(2, charges)] }], failedAt(path)).claims).toMatchObject([
    { claimId: 2, amountDue: undefined, chargeLevelDetails: null },
    { claimId: 1, amountDue: 35 },
  ]);
});
