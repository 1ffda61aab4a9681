import { Parser } from 'htmlparser2';

/** The links that may be followed. */
export const SAFE_LINK = /^\s*(https|mailto|tel):/i;

/** A font for a document of our own, from a web-font service. */
export interface WebFont {
  stylesheet: string;
  /** Where the stylesheet loads the font files from. */
  host: string;
}

/**
 * The content security policy blocks URLs in style sheets, which could tell the sender that a letter was
 * opened.
 */
const headOf = (font?: WebFont) => {
  const [styles, files] = font
    ? [font.stylesheet, font.host].map(address => ` ${new URL(address).origin}`)
    : ['', ''];
  return `<!DOCTYPE html><meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src data:; font-src data:${files}; style-src 'unsafe-inline'${styles}"><meta name="viewport" content="width=device-width, initial-scale=1"><base target="_blank">${
    font
      ? `<link rel="preconnect" href="${escapeHtml(font.host)}" crossorigin><link rel="stylesheet" href="${escapeHtml(font.stylesheet)}">`
      : ''
  }`;
};

const setOf = (names: string) => new Set(names.split(/\s+/));

/** Any other tag leaves only its content. */
const TAGS = setOf(`a abbr address article aside b bdi bdo big blockquote body br caption center cite code col
  colgroup dd del details dfn div dl dt em fieldset figcaption figure font footer h1 h2 h3 h4 h5 h6 header hr html i
  img input ins kbd label legend li main mark nav ol option p pre q s samp section select small span strike strong
  style sub summary sup table tbody td textarea tfoot th thead time title tr tt u ul var wbr`);
const VOID_TAGS = setOf('br col hr img input wbr');
const DROPPED_WITH_CONTENT = setOf(
  'applet audio canvas iframe noembed noframes object script svg template video xml',
);

const ATTRIBUTES =
  setOf(`align alt bgcolor border cellpadding cellspacing checked class clear color cols colspan dir
  face height hidden id lang media nowrap open reversed rows rowspan scope selected size span start style title type
  valign value width`);

const isAllowed = (tag: string, [name, value]: [string, string]) =>
  ATTRIBUTES.has(name) ||
  (tag === 'a' && name === 'href' && SAFE_LINK.test(value)) ||
  (tag === 'img' && name === 'src' && /^\s*data:/i.test(value));

/** The browser prints through XML, which doesn't allow control characters such as a form feed. */
const NOT_IN_XML = /[^\t\n\r\u0020-\uD7FF\uE000-\uFFFD\u{10000}-\u{10FFFF}]/gu;

const escapeHtml = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`);

/** Office programs wrap their styles in a comment. No other "<" may stay, since it could end the element. */
const escapeCss = (css: string) => css.replace(/<!--|-->/g, ' ').replaceAll('<', '\\3c ');

/**
 * Rewrites an untrusted document from allowed tags and attributes, so that it runs nothing and loads nothing.
 * `baseStyles` come before the document's own.
 */
export const sanitizeHtml = (html: string, baseStyles = '', font?: WebFont) => {
  const parts: string[] = [];
  let droppedDepth = 0;
  let isInStyle = false;

  new Parser({
    onopentag(tag, attributes) {
      if (droppedDepth || isInStyle || DROPPED_WITH_CONTENT.has(tag)) droppedDepth++;
      else if (TAGS.has(tag)) {
        const kept = Object.entries(attributes).filter(attribute => isAllowed(tag, attribute));
        parts.push(`<${tag}${kept.map(([name, value]) => ` ${name}="${escapeHtml(value)}"`).join('')}>`);
        isInStyle = tag === 'style';
      }
    },
    onclosetag(tag) {
      if (droppedDepth) droppedDepth--;
      else if (TAGS.has(tag) && !VOID_TAGS.has(tag)) {
        parts.push(`</${tag}>`);
        isInStyle = false;
      }
    },
    ontext(text) {
      if (!droppedDepth) parts.push(isInStyle ? escapeCss(text) : escapeHtml(text));
    },
  }).end(html);

  return `${headOf(font)}<style>${baseStyles}</style>${parts.join('').replace(NOT_IN_XML, ' ')}`;
};
