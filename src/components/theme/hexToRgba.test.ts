/*
 * Checks six- and three-digit colours, whose opacity must come through unchanged.
 */
import { hexToRgba } from './hexToRgba';

test.each([
  ['#132A53', 0.6, 'rgba(19, 42, 83, 0.6)'],
  ['#FFF', 0.3, 'rgba(255, 255, 255, 0.3)'],
])('%s at %s is %s', (hex, opacity, colour) => {
  expect(hexToRgba(hex, opacity)).toBe(colour);
});
