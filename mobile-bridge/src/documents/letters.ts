import { decodeEntities, htmlFromText } from '@wren/mobile-ui';
import { logos } from './logos.generated';
import { viewPdf } from './viewPdf';

interface LetterBody {
  /** HTML whose markup is entity-escaped. */
  html?: string | null;
  letterText?: string | null;
}

export const hasBody = (letter?: LetterBody) => Boolean(letter?.html || letter?.letterText);

/** A bullet's three UTF-8 bytes, misread as Latin-1. */
const GARBLED_BULLET = '\u00e2\u0080\u00a2';

const letterhead = () =>
  `<img id='letterhead' src='data:image/svg+xml,${encodeURIComponent(logos.kestrel).replaceAll("'", '%27')}' border='0' width='374'/>`;

/** Replaces the first image with our letterhead, and fixes garbled bullets. */
export const replaceHtmlImgTag = (html: string) =>
  html.replace(/<img[^>]*>/, letterhead).replaceAll(GARBLED_BULLET, '&#8226;');

/** Removes the second image, the signature, if there is only whitespace between it and its closing tag. */
export const removeHtmlSignatureImgTag = (html: string) => {
  const start = html.indexOf('<img', html.indexOf('<img') + 1);
  return start < 0 ? html : html.slice(0, start) + html.slice(start).replace(/^<img[^>]*>\s*<\/img>/, '');
};

export const letterAsHtml = ({ html, letterText }: LetterBody) =>
  replaceHtmlImgTag(html ? decodeEntities(html) : htmlFromText(decodeEntities(letterText ?? '')));

/** A failure shows nothing; the patient can press again. */
export const openPdfViewer = async (html: string, title: string) => {
  try {
    await viewPdf(html, title);
  } catch {}
};

/** Opens a listed letter as a PDF, named after its form. */
export const openLetter = (letter: LetterBody & { paperformName?: string | null }) =>
  openPdfViewer(
    removeHtmlSignatureImgTag(letterAsHtml(letter)),
    letter.paperformName?.replaceAll('/', ' ') ?? '',
  );
