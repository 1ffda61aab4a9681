import type { Span } from './blocks';

const PLAIN = '0123456789+-−–=()';
const RAISED = '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁻⁻⁼⁽⁾';
const LOWERED = '₀₁₂₃₄₅₆₇₈₉₊₋₋₋₌₍₎';

/** These mean the same on the baseline: "1st", "Lipitor®". */
const NEEDS_NO_RAISING = /^(st|nd|rd|th|[®™©°*†‡]+)$/;

const translate = (text: string, shifted: string) =>
  [...text].map(character => shifted[PLAIN.indexOf(character)] ?? character).join('');

const raise = (text: string) => {
  if (NEEDS_NO_RAISING.test(text)) return text;
  if ([...text].every(character => PLAIN.includes(character))) return translate(text, RAISED);
  return text.length > 1 ? `^(${text})` : `^${text}`;
};

/** React Native has no superscript or subscript, so this uses Unicode characters: "10⁹/L", "B₁₂". */
export const shiftedText = ({ text, shift }: Span) => {
  if (shift === 'raised') return text.replace(/\S(.*\S)?/s, raise);
  return shift === 'lowered' ? translate(text, LOWERED) : text;
};
