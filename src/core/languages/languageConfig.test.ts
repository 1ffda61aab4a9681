/*
 * Checks the short list, the alphabetical sections and the search for both kinds of language
 * filter. The two configs are shared by the tests, and reordered short lists outlive a call, so
 * the first test ends by clearing them with `forgetAccount`.
 */
import { forgetAccount } from '#/core/accountCleanup';
import {
  consizeList,
  displayName,
  getProviderLanguageConfig,
  getTelehealthProviderLanguageConfig,
  languageSections,
  updatedListWithSelectedTop,
} from './languageConfig';

const provider = getProviderLanguageConfig();
const telehealth = getTelehealthProviderLanguageConfig(
  Object.freeze(['Urdu', 'Spanish', 'Arabic', 'Hindi', 'Thai']),
);

test('a language picked from the full list stays first in the short list until sign-out', async () => {
  const atStart = ['ENGLISH', 'SPANISH', 'AFRIKAANS', 'AMHARIC'];
  expect(updatedListWithSelectedTop(provider, 'AMHARIC')).toEqual(atStart);
  updatedListWithSelectedTop(provider, 'ARABIC');
  // A new config finds the reordered list because both hold the same `languageKeys` array, which
  // is the key of the kept short lists.
  expect(consizeList(getProviderLanguageConfig())).toEqual(['ARABIC', 'ENGLISH', 'SPANISH', 'AFRIKAANS']);
  expect(updatedListWithSelectedTop(telehealth, 'Thai')).toEqual(['Thai', 'Urdu', 'Spanish', 'Arabic']);
  await forgetAccount();
  expect(consizeList(provider)).toEqual(atStart);
});

test('the full list is in alphabetical sections', () => {
  const sections = languageSections(provider, '');
  expect(sections.map(({ title }) => title).join('')).toBe('ABCDEFGHIJKLMNPRSTU');
  expect(sections[2].data).toEqual(['CANTONESE', 'CHINESE', 'CREOLE', 'CROATIAN', 'CZECH']);
});

// Provider searches are upper-cased to match the keys, so "Español" becomes "ESPAÑOL" and finds
// nothing. Telehealth searches are case-sensitive.
test.each([
  ['span', provider, ['Spanish (Español)']],
  ['asl', provider, ['Asl (ASL)']],
  ['Español', provider, []],
  ['Span', telehealth, ['Spanish']],
  ['span', telehealth, []],
])('searching "%s" (case %#)', (text, config, labels) => {
  const found = languageSections(config, text).flatMap(({ data }) => data);
  expect(found.map(entry => displayName(config, entry))).toEqual(labels);
});
