import { maskEmail } from './maskEmail';

it.each([
  ['abcdefg@mail.example', 'abc***fg@mail.example'],
  ['abcdef@mail.example', '***@mail.example'],
  ['abc@mail.example', '***@mail.example'],
])('masks %s as %s', (email, masked) => {
  expect(maskEmail(email)).toBe(masked);
});
