/*
 * Covers numeric ordering, missing or non-numeric parts, and absent versions, with 1 meaning
 * newer.
 */
import { compareVersions } from './versions';

it.each([
  ['1.10', '1.9', 1],
  ['1.9', '1.10', 2],
  ['2.0.0', '2.0', 2],
  ['2.0.1', '2.0', 1],
  ['2.x.1', '2.0.0', 1],
  ['1.0', undefined, 2],
  [null, '1.0', 2],
])('compares %s with %s: %s', (first, second, result) => {
  expect(compareVersions(first, second)).toBe(result);
});
