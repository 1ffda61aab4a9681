export type Mask =
  /** `format` names the parts of a date, as in "MM/DD/YYYY". */
  | { type: 'datetime'; options: { format: string } }
  /** In `mask`, 9 is any digit; every other character is a literal. */
  | { type: 'custom'; options: { mask: string } };

const isDigit = (character: string) => /\d/.test(character);

/** Typing a separator pads the part before it: "3/" becomes "03/". */
const padParts = (text: string) => text.replace(/(^|\D)(\d)(?=[^\d])/g, '$10$2');

const digitsOf = (text: string) => text.replace(/\D/g, '');

const patternOf = (mask: Mask) =>
  mask.type === 'custom' ? mask.options.mask : mask.options.format.replace(/[a-z]/gi, '9');

const fill = (pattern: string, text: string) => {
  const typed = [...text];
  let masked = '';

  for (const place of pattern) {
    if (place === '9') {
      while (typed.length && !isDigit(typed[0])) typed.shift();
      if (!typed.length) break;
      masked += typed.shift();
    } else {
      if (!typed.length) break;
      if (typed[0] === place) typed.shift();
      masked += place;
    }
  }
  return masked;
};

/** Formats typed or pasted text with the mask, as far as its digits go. */
export const applyMask = (mask: Mask, text: string) =>
  fill(patternOf(mask), mask.type === 'custom' ? text : padParts(text));

/** Formats the text only if its digits fill the mask exactly; otherwise it is mid-edit and is left as is. */
export const maskIfComplete = (mask: Mask, text: string) => {
  const pattern = patternOf(mask);
  // While a date has all its separators, no digit may move into another part.
  if (mask.type === 'datetime' && text.split(/\D/).length >= pattern.split(/\D/).length) return text;
  const masked = fill(pattern, text);
  return masked.length === pattern.length && digitsOf(masked).endsWith(digitsOf(text)) ? masked : text;
};

/** The first position that has at most that many digits after it. */
const caretBefore = (digitCount: number, text: string) =>
  [...text, ''].findIndex((_, at) => digitsOf(text.slice(at)).length <= digitCount);

/**
 * Returns the text after an edit that left the caret at `typedCaret`, and the new caret if it must move. An
 * edit in the middle never pads or shifts digits: that would produce a different, valid-looking date or
 * number.
 */
export const editMasked = (mask: Mask, typed: string, typedCaret = typed.length) => {
  if (typedCaret >= typed.length) return { text: applyMask(mask, typed) };
  const allowed = [...typed].filter(character => isDigit(character) || patternOf(mask).includes(character));
  const text = maskIfComplete(mask, allowed.join(''));
  if (text === typed) return { text };
  return { text, caret: caretBefore(digitsOf(typed.slice(typedCaret)).length, text) };
};
