export type Mask =
  /** `format` names the parts of a date, as in "MM/DD/YYYY". */
  | { type: 'datetime'; options: { format: string } }
  /** In `mask` a 9 stands for any digit; all else is written as it stands. */
  | { type: 'custom'; options: { mask: string } };

const isDigit = (character: string) => /\d/.test(character);

/** A date's part that is left by its separator gets its leading zero: "3/" is March. */
const padParts = (text: string) => text.replace(/(^|\D)(\d)(?=[^\d])/g, '$10$2');

/** Brings typed or pasted text into the mask's form, as far as its digits reach. */
export const applyMask = (mask: Mask, text: string) => {
  const pattern = mask.type === 'custom' ? mask.options.mask : mask.options.format.replace(/[a-z]/gi, '9');
  const typed = [...(mask.type === 'custom' ? text : padParts(text))];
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
