/** What Node and browsers have, and Hermes with Expo's polyfills lacks (React Native 0.85.3). */
const lacking: [object, string[]][] = [
  [Array.prototype, ['toSorted']],
  [Array, ['fromAsync']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [Promise, ['withResolvers', 'try']],
  [Intl, ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'Locale', 'Segmenter', 'DisplayNames']],
  [globalThis, ['crypto']],
];

for (const [owner, names] of lacking) for (const name of names) Reflect.deleteProperty(owner, name);
