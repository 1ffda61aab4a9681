import { billStatus, isOverdue } from './billStatus';
import { type Claim, ClaimType } from './types';

const claim = (fields: object) => ({ __typename: ClaimType.OPEN, amountDue: 35, ...fields }) as Claim;

test.each([
  ['stays paid past its due date', { __typename: ClaimType.CLOSED, dueDate: '2024-01-01' }, 'paid', false],
  [
    'in collections stays overdue, also without its amount',
    { isInCollection: true, dueDate: '2024-01-01', amountDue: undefined },
    'inCollections',
    true,
  ],
  ['without a due date is due now', { dueDate: null }, 'dueNow', false],
  ['that lacks a part isn’t said to be due', { dueDate: null, amountDue: undefined }, undefined, false],
  ['is still due on its due date', { dueDate: '2024-03-05' }, 'due', false],
  ['is overdue the day after', { dueDate: '2024-03-04' }, 'overdue', true],
])('a bill %s', (_, fields, status, overdue) => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 18) });
  expect(billStatus(claim(fields)).status).toBe(status);
  expect(isOverdue(claim(fields))).toBe(overdue);
});
