import { openTags } from './openTags';
import { scanHtml } from './scanHtml';

/** A run of text in one look. */
export interface Span {
  text: string;
  isBold: boolean;
  isItalic: boolean;
  isUnderlined: boolean;
  /** Where a press leads; only to a web page, a mail or a telephone call. */
  address?: string;
}

export interface Block {
  kind: 'paragraph' | 'heading' | 'rule';
  spans: Span[];
  /** What stands before an item of a list. */
  marker?: string;
  /** How many lists the block stands in. */
  depth: number;
  isQuoted: boolean;
}

const HEADINGS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
const BOLD = ['b', 'strong', 'th'];
const ITALIC = ['i', 'em', 'cite'];
const UNDERLINED = ['u', 'ins'];
const LISTS = ['ul', 'ol'];

/** Each begins a line of its own. */
const BLOCKS = new Set([
  ...HEADINGS,
  ...LISTS,
  ...['address', 'article', 'blockquote', 'body', 'dd', 'div', 'dl', 'dt', 'footer', 'form', 'header', 'hr'],
  ...['li', 'main', 'p', 'pre', 'section', 'table', 'tr'],
]);

/** What these hold isn't meant to be read. */
const UNREAD = ['applet', 'audio', 'canvas', 'math', 'object', 'select', 'svg', 'template', 'video'];

/** These hold nothing and have no end tag. */
const EMPTY = new Set(['area', 'br', 'col', 'embed', 'frame', 'hr', 'img', 'input', 'link', 'meta', 'wbr']);

const safeAddress = (address = '') => {
  const trimmed = address.trim();
  return /^(https:\/\/|mailto:|tel:)/i.test(trimmed) ? trimmed : undefined;
};

/**
 * Reads markup that came from outside into blocks of plain text. Only the looks and links named above
 * survive; any other tag leaves its text, and scripts, frames, styles and drawings leave nothing.
 */
export const readHtml = (html: string): Block[] => {
  const blocks: Block[] = [];
  const open = openTags();
  let spans: Span[] = [];
  let marker: string | undefined;

  const isWithin = (names: string[]) => open.count(...names) > 0;
  const place = () => ({ depth: open.count(...LISTS), isQuoted: isWithin(['blockquote']) });

  const endBlock = () => {
    const last = spans.at(-1);
    if (last) last.text = last.text.trimEnd();
    if (spans.some(({ text }) => text.trim())) {
      blocks.push({ kind: isWithin(HEADINGS) ? 'heading' : 'paragraph', spans, marker, ...place() });
      marker = undefined;
    }
    spans = [];
  };

  const add = (text: string) => {
    const last = spans.at(-1);
    const isAtStart = !last || /[ \n]$/.test(last.text);
    const shown = isAtStart ? text.replace(/^ /, '') : text;
    if (!shown || isWithin(UNREAD)) return;

    const look = {
      isBold: isWithin(BOLD),
      isItalic: isWithin(ITALIC),
      isUnderlined: isWithin(UNDERLINED),
      address: open.innermost('a')?.address,
    };
    const goesOn =
      last &&
      last.isBold === look.isBold &&
      last.isItalic === look.isItalic &&
      last.isUnderlined === look.isUnderlined &&
      last.address === look.address;
    if (goesOn) last.text += shown;
    else spans.push({ text: shown, ...look });
  };

  const beginItem = () => {
    const list = open.innermost(...LISTS);
    if (list) list.items += 1;
    marker = list?.name === 'ol' ? `${list.items}.` : '•';
  };

  scanHtml(html, add, ({ name, isClosing, isWhole, attribute }) => {
    if (BLOCKS.has(name)) endBlock();
    if (isClosing) {
      open.end(name);
      if (name === 'li') marker = undefined;
      return;
    }
    if (name === 'li') beginItem();
    if (name === 'br') add('\n');
    if (name === 'td' || name === 'th') add(' ');
    if (name === 'img') add(attribute('alt') ?? '');
    if (name === 'hr') blocks.push({ kind: 'rule', spans: [], ...place() });
    if (!EMPTY.has(name) && !isWhole) {
      open.add(name, name === 'a' ? safeAddress(attribute('href')) : undefined);
    }
  });
  endBlock();
  return blocks;
};
