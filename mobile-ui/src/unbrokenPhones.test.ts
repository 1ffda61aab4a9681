import { unbrokenPhones } from './unbrokenPhones';

test.each([
  ['Call (602) 555-0181 or 480-555-0171 now.', 'Call (602)~555-0181 or 480-555-0171 now.'],
  ['+1 602 555 0181', '+1~602~555~0181'],
  ['Card 4242 4242 4242 4242, 12 345 6789', 'Card 4242 4242 4242 4242, 12 345 6789'],
])('%s breaks only around its phone numbers', (text, unbroken) => {
  expect(unbrokenPhones(text)).toBe(unbroken.replaceAll('~', '\u00a0'));
});
