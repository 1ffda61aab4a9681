import { decodeReferences } from './decodeReferences';

interface Tag {
  name: string;
  isClosing: boolean;
  /** Closes itself, as in `<br/>`. */
  isWhole: boolean;
  attribute: (name: 'href' | 'alt') => string | undefined;
}

/** All up to their end tag is one text to the browser, whatever it looks like. */
const RAW = ['iframe', 'noembed', 'noframes', 'noscript', 'script', 'style', 'textarea', 'title', 'xmp'];

/** Where a tag ends: at the first bracket that doesn't stand in a quoted value. */
const endOfTag = (html: string, start: number) => {
  let quote = '';
  let before = '';
  for (let at = start; at < html.length; at++) {
    const sign = html[at];
    if (quote) {
      if (sign === quote) quote = '';
    } else if (sign === '>') return at;
    else if ((sign === '"' || sign === "'") && before === '=') quote = sign;
    if (sign.trim()) before = sign;
  }
  return html.length;
};

const readTag = (inside: string): Tag => {
  const [, slash, name] = inside.match(/^(\/?)([^\s/>]*)/)!;
  return {
    name: name.toLowerCase(),
    isClosing: Boolean(slash),
    isWhole: inside.endsWith('/'),
    attribute: wanted => {
      const value = new RegExp(`[\\s"'/]${wanted}\\s*=\\s*(?:"([^"]*)"|'([^']*)'|([^\\s"']+))`, 'i').exec(
        inside,
      );
      return value ? decodeReferences(value[1] ?? value[2] ?? value[3]) : undefined;
    },
  };
};

/**
 * Tells the texts and tags of any markup in their order, and leaves out comments and what isn't text to a
 * browser. It builds no page: whatever is written oddly at worst shows as text.
 */
export const scanHtml = (html: string, onText: (text: string) => void, onTag: (tag: Tag) => void) => {
  let at = 0;

  const skipTo = (mark: string, from: number) => {
    const found = html.indexOf(mark, from);
    return found < 0 ? html.length : found;
  };
  const skipToEndOf = (name: string, from: number) => {
    const endTag = new RegExp(`</${name}`, 'gi');
    endTag.lastIndex = from;
    return endTag.exec(html)?.index ?? html.length;
  };

  while (at < html.length) {
    const bracket = skipTo('<', at);
    if (bracket > at) onText(decodeReferences(html.slice(at, bracket).replace(/[ \t\r\n\f]+/g, ' ')));
    if (bracket === html.length) return;

    if (html.startsWith('<!--', bracket)) {
      at = skipTo('-->', bracket + 2) + 3;
    } else if (/[!?]/.test(html[bracket + 1])) {
      at = skipTo('>', bracket) + 1;
    } else if (/^\/?[a-z]/i.test(html.slice(bracket + 1, bracket + 3))) {
      const end = endOfTag(html, bracket + 1);
      const tag = readTag(html.slice(bracket + 1, end));
      const isRaw = RAW.includes(tag.name) && !tag.isClosing;
      if (!isRaw && end < html.length) onTag(tag);
      at = isRaw ? skipToEndOf(tag.name, end) : end + 1;
    } else {
      onText('<');
      at = bracket + 1;
    }
  }
};
