import { billStatus, isOverdue } from './billStatus';
import { type Claim, ClaimType } from './types';

const claim = (fields: object) => ({ __typename: ClaimType.OPEN, ...fields }) as Claim;

test.each([
  ['paid, whenever it was due', { __typename: ClaimType.CLOSED, dueDate: '2024-01-01' }, 'paid', false],
  ['in collections', { isInCollection: true, dueDate: '2024-01-01' }, 'inCollections', true],
  ['without a due date', { dueDate: null }, 'dueNow', false],
  ['due today', { dueDate: '2024-03-05' }, 'due', false],
  ['due yesterday', { dueDate: '2024-03-04' }, 'overdue', true],
])('a bill %s', (_, fields, status, overdue) => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 18) });
  expect(billStatus(claim(fields)).status).toBe(status);
  expect(isOverdue(claim(fields))).toBe(overdue);
});
