import { formatQuantity } from './formatQuantity';

test.each([
  [30, 'tablet', '30 tablet(s)'],
  [2, 'tablet', '2 tablet(s)'],
  [1.5, 'tablet', '1.5 tablet'],
  [30, 'tablet(s)', '30 tablet(s)'],
  [30, null, 'Quantity: 30'],
])('%s with the unit %s is formatted as "%s"', (quantity, unit, text) => {
  expect(formatQuantity(quantity, unit)).toBe(text);
});
