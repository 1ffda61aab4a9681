import type { HtmlElement } from './parseHtml';

const ROMAN_ONES = ['', 'i', 'ii', 'iii', 'iv', 'v', 'vi', 'vii', 'viii', 'ix'];
const ROMAN_TENS = ['', 'x', 'xx', 'xxx', 'xl', 'l', 'lx', 'lxx', 'lxxx', 'xc'];

const TYPE_BY_STYLE = new Map([
  ['decimal', '1'],
  ['lower-alpha', 'a'],
  ['lower-latin', 'a'],
  ['upper-alpha', 'A'],
  ['upper-latin', 'A'],
  ['lower-roman', 'i'],
  ['upper-roman', 'I'],
]);

const letters = (number: number): string =>
  number > 0 ? letters(Math.floor((number - 1) / 26)) + String.fromCharCode(97 + ((number - 1) % 26)) : '';

const numeral = (number: number, type: string): string => {
  if (type === 'A' || type === 'I') return numeral(number, type.toLowerCase()).toUpperCase();
  if (type === 'a' && number > 0) return letters(number);
  if (type === 'i' && number > 0 && number < 100)
    return ROMAN_TENS[Math.floor(number / 10)] + ROMAN_ONES[number % 10];
  return String(number);
};

const integer = (text = '') => (/^\s*-?\d{1,9}\s*$/.test(text) ? Number(text) : undefined);

export const bullet = () => '•';

/** Returns a function that gives each item of the list, in turn, its bullet or number. */
export const listMarkers = ({ name, attributes, style, children }: HtmlElement) => {
  if (name !== 'ol') return bullet;

  const type = TYPE_BY_STYLE.get(style.get('list-style-type') ?? '') ?? attributes.type ?? '1';
  const isReversed = 'reversed' in attributes;
  const itemCount = children.filter(child => typeof child !== 'string' && child.name === 'li').length;
  let next = integer(attributes.start) ?? (isReversed ? itemCount : 1);

  return (item: HtmlElement) => {
    const number = integer(item.attributes.value) ?? next;
    next = number + (isReversed ? -1 : 1);
    return `${numeral(number, type)}.`;
  };
};
