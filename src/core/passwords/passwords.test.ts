/*
 * Checks the password rules by name, and decrypts what encryptPassword returns with Node's
 * AES-256-CBC, a second implementation of the format.
 */
import { createDecipheriv } from 'node:crypto';
import { encryptPassword } from './encryptPassword';
import { isStrongPassword, PASSWORD_RULES, passwordValidation } from './passwordRules';

// Jest hoists this call above the imports, so the factory has to require node:crypto itself.
jest.mock('expo-crypto', () => ({
  getRandomBytes: (length: number) => new Uint8Array(require('node:crypto').randomBytes(length)),
}));

// "É" is no ASCII capital. The emoji counts as two UTF-16 units, so 'Ab1!xy😀' has 6 + 2 = 8 and
// passes minLength.
it.each([
  ['Abcdefg1!', []],
  ['abcdefg1!', ['upperCase']],
  ['ABCDEFG1.', ['lowerCase']],
  ['Abcdefgh#', ['digit']],
  ['Abcdefg1%', ['symbol']],
  ['Éabcdef1!', ['upperCase']],
  ['Ab1!xyz', ['minLength']],
  ['Ab1!xy😀', []],
])('"%s" fails %j', (password, failed) => {
  const results = passwordValidation(password);
  expect(PASSWORD_RULES.filter((_, at) => !results[at]).map(({ name }) => name)).toEqual(failed);
  expect(isStrongPassword(password)).toBe(failed.length === 0);
});

it('returns no results for an empty password, and doesn’t call it strong', () => {
  expect(passwordValidation('')).toEqual([]);
  expect(isStrongPassword('')).toBe(false);
});

// The first text fills one 16-byte block exactly, so the padding adds a whole second block; the
// other has multi-byte characters.
it.each(['Sixteen.Chars.16', 'Grüße.😀.2027'])('encrypts "%s" under a new key each time', async clearText => {
  const [first, second] = [await encryptPassword(clearText), await encryptPassword(clearText)];
  const [key, iv] = [first.key, first.iv].map(text => Buffer.from(text, 'base64'));
  const cipher = createDecipheriv('aes-256-cbc', key, iv);
  expect(Buffer.concat([cipher.update(first.password, 'base64'), cipher.final()]).toString()).toBe(clearText);
  expect(second.key).not.toBe(first.key);
  expect(second.iv).not.toBe(first.iv);
});
