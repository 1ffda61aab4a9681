/*
 * Derives the text style inside an element from its tag, its style and the format around it. Bold,
 * italics, underlining and striking only add up on the way down, while a new shift replaces the
 * outer one.
 */
import type { TextFormat } from './blocks';
import type { HtmlElement } from './parseHtml';

/**
 * Relative addresses and other schemes, `http:` included, give undefined, so the text stays but
 * has no link.
 */
const safeUrl = (address = '') => {
  const trimmed = address.trim();
  return /^(https:\/\/|mailto:|tel:)/i.test(trimmed) ? trimmed : undefined;
};

const shiftOf = ({ name, style }: HtmlElement): TextFormat['shift'] => {
  if (name === 'sup' || style.get('vertical-align') === 'super') return 'raised';
  if (name === 'sub' || style.get('vertical-align') === 'sub') return 'lowered';
};

/** The text style inside an element. Colours, sizes and fonts stay the app's own. */
export const formatInside = (element: HtmlElement, outer: TextFormat): TextFormat => {
  const { name, attributes, style } = element;
  // A missing property turns into the word "undefined" here, which is harmless as only
  // "line-through" is looked for.
  const decoration = `${style.get('text-decoration')} ${style.get('text-decoration-line')}`;
  return {
    isBold: outer.isBold || ['b', 'strong', 'th'].includes(name),
    isItalic: outer.isItalic || ['i', 'em', 'cite'].includes(name),
    isUnderlined: outer.isUnderlined || ['u', 'ins'].includes(name),
    isStruck: outer.isStruck || ['s', 'strike', 'del'].includes(name) || decoration.includes('line-through'),
    shift: shiftOf(element) ?? outer.shift,
    address: name === 'a' ? safeUrl(attributes.href) : outer.address,
  };
};

export const isSameFormat = (one: TextFormat, other: TextFormat) =>
  (['isBold', 'isItalic', 'isUnderlined', 'isStruck', 'shift', 'address'] as const).every(
    trait => one[trait] === other[trait],
  );
