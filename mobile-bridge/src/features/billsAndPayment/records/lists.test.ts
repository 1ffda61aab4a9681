import { CombinedGraphQLErrors } from '@apollo/client';
import { claimsOf, failureOf } from './lists';

const failedAt = (path: (string | number)[], status_code: number) =>
  new CombinedGraphQLErrors({ errors: [{ message: 'Failed', path, extensions: { status_code } }] });

test.each([
  ['a failed group of bills leaves', [0, 'claims'], 500, true],
  ['a failed amount leaves', [0, 'claims', 1, 'outstanding'], 500, true],
  ['a failed provider’s name doesn’t leave', [0, 'claims', 1, 'provider', 'displayName'], 500, false],
  ['“not found” doesn’t leave', [0, 'claims'], 404, false],
])('%s the total unknown', (_, path, status, isUnknown) => {
  const error = failedAt(['patient', 'claimsOpen', ...path], status);
  expect(Boolean(failureOf(error, 'claimsOpen'))).toBe(isUnknown);
});

test('the bills that arrived are kept, newest first', () => {
  const [first, second] = [{ claimId: 1 }, { claimId: 2 }];
  expect(claimsOf([{ claims: [first, null] }, null, { claims: null }, { claims: [second] }])).toEqual([
    second,
    first,
  ]);
});

test('a field that failed in any part is undefined, so that it doesn’t read as absent', () => {
  const claims = [
    { claimId: 1, dueDate: null },
    { claimId: 2, dueDate: null, charges: [{ amount: null }] },
  ];
  const error = new CombinedGraphQLErrors({
    errors: [
      { message: 'Failed', path: ['patient', 'claimsOpen', 0, 'claims', 0, 'dueDate'] },
      { message: 'Failed', path: ['patient', 'claimsOpen', 0, 'claims', 1, 'charges', 0, 'amount'] },
    ],
  });
  expect(claimsOf([{ claims }], error)).toStrictEqual([
    { claimId: 2, dueDate: null, charges: undefined },
    { claimId: 1, dueDate: undefined },
  ]);
});
