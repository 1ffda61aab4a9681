import { Parser } from 'htmlparser2';
import { styleSheetOf } from './styleSheet';

export interface HtmlElement {
  name: string;
  attributes: Record<string, string | undefined>;
  /** The declarations that apply to it, in lower case. */
  style: ReadonlyMap<string, string>;
  children: (HtmlElement | string)[];
  parent?: HtmlElement;
  isHidden: boolean;
}

/** Elements whose content isn't displayed text. */
const NOT_TEXT = new Set(
  `applet audio canvas iframe math noembed noframes noscript object script select style svg template textarea title
    video xml xmp`.split(/\s+/),
);

/** Browsers have the same limit. Without one, the parser's time grows with the square of the depth. */
const MAX_DEPTH = 512;

const CELLS = ['td', 'th'];
const CONTAINERS = ['table', 'ul', 'ol'];

const newElement = (
  name: string,
  attributes: HtmlElement['attributes'],
  parent?: HtmlElement,
): HtmlElement => ({
  name,
  attributes,
  style: new Map(),
  children: [],
  parent,
  isHidden: false,
});

/** A new cell, row or item ends the previous one. The parser misses that while a tag inside is still open. */
const parentFor = (name: string, current: HtmlElement) => {
  if (!CELLS.includes(name) && name !== 'tr' && name !== 'li') return current;
  const siblings = CELLS.includes(name) ? CELLS : [name];
  const limits = name === 'li' ? CONTAINERS : ['table'];
  for (let open = current; open.parent && !limits.includes(open.name); open = open.parent) {
    if (siblings.includes(open.name)) return open.parent;
  }
  return current;
};

const addElement = (parent: HtmlElement, element: HtmlElement) => {
  const { name, attributes, style } = element;
  const isRemoved = NOT_TEXT.has(name) || 'hidden' in attributes || style.get('display') === 'none';
  // An invisible element keeps its place, which matters for a table's cell.
  element.isHidden = parent.isHidden || isRemoved || style.get('visibility') === 'hidden';
  if (!isRemoved && !parent.isHidden) parent.children.push(element);
};

/** A sheet for a printer or another window size doesn't count. */
const isForScreen = ({ media = '' }: HtmlElement['attributes']) =>
  media.split(',').some(medium => /^\s*(all|screen|)\s*$/i.test(medium));

const parseWith = (css: string, html: string) => {
  const root = newElement('', {});
  const styleOf = styleSheetOf(css);
  let foundCss = '';
  let start = root;

  for (let rest = html; rest; ) {
    const open = [start];
    const parser = new Parser({
      onopentag(name, attributes) {
        const parent = parentFor(name, open.at(-1)!);
        const element = newElement(name, attributes, parent);
        element.style = styleOf(element);
        addElement(parent, element);
        open.push(element);
        if (open.length > MAX_DEPTH) parser.pause();
      },
      onclosetag() {
        if (open.length > 1 && open.length <= MAX_DEPTH) open.pop();
      },
      ontext(text) {
        const { name, attributes, isHidden, children } = open.at(-1)!;
        if (name === 'style' && isForScreen(attributes)) foundCss += text;
        // The line break right after `<pre>` isn't part of its text.
        if (!isHidden) children.push(name === 'pre' && !children.length ? text.replace(/^\n/, '') : text);
      },
    });
    parser.end(rest);

    // Past the limit, the rest is parsed from the top level again, unless it is inside something hidden.
    const tooDeep = open[MAX_DEPTH];
    rest = tooDeep ? rest.slice(parser.endIndex + 1) : '';
    if (tooDeep?.isHidden) start = tooDeep;
  }
  return { root, foundCss };
};

/** Parses HTML into a tree of its visible content, with entities decoded. */
export const parseHtml = (html: string) => {
  const source = html.replace(/\r\n?/g, '\n');
  const { root, foundCss } = parseWith('', source);
  // A style sheet also applies to what stands before it.
  return foundCss ? parseWith(foundCss, source).root : root;
};
