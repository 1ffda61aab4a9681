import { formatPhone } from './formatPhone';

test.each([
  ['5551234567', '(555) 123-4567'],
  ['15551234567', '1 (555) 123-4567'],
  ['555123456', '555123456'],
  ['555-123-4567', '555-123-4567'],
  [undefined, undefined],
])('%s is shown as %s', (phone, shown) => {
  expect(formatPhone(phone)).toBe(shown);
});
