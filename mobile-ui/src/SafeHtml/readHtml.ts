import { Parser } from 'htmlparser2';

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

/** Each begins a line of its own. */
const BLOCKS = new Set([
  ...HEADINGS,
  'address',
  'article',
  'blockquote',
  'body',
  'dd',
  'div',
  'dl',
  'dt',
  'footer',
  'header',
  'li',
  'main',
  'ol',
  'p',
  'pre',
  'section',
  'table',
  'tr',
  'ul',
]);

/** What these hold isn't meant to be read. */
const UNREAD = [
  'applet',
  'audio',
  'button',
  'canvas',
  'embed',
  'frameset',
  'head',
  'iframe',
  'math',
  'noembed',
  'noframes',
  'noscript',
  'object',
  'script',
  'select',
  'style',
  'svg',
  'template',
  'textarea',
  'title',
  'video',
  'xmp',
];

const safeAddress = (address = '') => {
  const trimmed = address.trim();
  return /^(https:\/\/|mailto:|tel:)/i.test(trimmed) ? trimmed : undefined;
};

/**
 * Reads markup that came from outside into blocks of plain text. Only the looks and links named above
 * survive; any other tag leaves its text, and scripts, frames, styles and forms leave nothing.
 */
export const readHtml = (html: string): Block[] => {
  const blocks: Block[] = [];
  const open = new Map<string, number>();
  const lists: { isNumbered: boolean; items: number }[] = [];
  const links: (string | undefined)[] = [];
  let spans: Span[] = [];
  let marker: string | undefined;

  const isWithin = (...tags: string[]) => tags.some(tag => open.get(tag));

  const endBlock = () => {
    const last = spans.at(-1);
    if (last) last.text = last.text.trimEnd();
    if (spans.some(({ text }) => text.trim())) {
      const kind = isWithin(...HEADINGS) ? 'heading' : 'paragraph';
      blocks.push({ kind, spans, marker, depth: lists.length, isQuoted: isWithin('blockquote') });
      marker = undefined;
    }
    spans = [];
  };

  const add = (text: string) => {
    const last = spans.at(-1);
    const isAtStart = !last || /[ \n]$/.test(last.text);
    const shown = isAtStart ? text.replace(/^ /, '') : text;
    if (!shown) return;

    const look = {
      isBold: isWithin(...BOLD),
      isItalic: isWithin(...ITALIC),
      isUnderlined: isWithin(...UNDERLINED),
      address: links.at(-1),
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

  const parser = new Parser({
    onopentag: (tag, { href, alt }) => {
      if (BLOCKS.has(tag)) endBlock();
      open.set(tag, (open.get(tag) ?? 0) + 1);
      if (isWithin(...UNREAD)) return;

      if (tag === 'ul' || tag === 'ol') lists.push({ isNumbered: tag === 'ol', items: 0 });
      if (tag === 'a') links.push(safeAddress(href));
      if (tag === 'li') {
        const list = lists.at(-1);
        if (list) list.items += 1;
        marker = list?.isNumbered ? `${list.items}.` : '•';
      }
      if (tag === 'br') add('\n');
      if (tag === 'td' || tag === 'th') add(' ');
      if (tag === 'img' && alt) add(alt);
      if (tag === 'hr') {
        endBlock();
        blocks.push({ kind: 'rule', spans: [], depth: lists.length, isQuoted: isWithin('blockquote') });
      }
    },
    ontext: text => {
      if (!isWithin(...UNREAD)) add(text.replace(/[ \t\r\n\f]+/g, ' '));
    },
    onclosetag: tag => {
      if (BLOCKS.has(tag)) endBlock();
      open.set(tag, (open.get(tag) ?? 1) - 1);
      if (isWithin(...UNREAD)) return;

      if (tag === 'ul' || tag === 'ol') lists.pop();
      if (tag === 'a') links.pop();
      if (tag === 'li') marker = undefined;
    },
  });
  parser.end(html);
  endBlock();
  return blocks;
};
