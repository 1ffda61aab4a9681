import { PageSizes, PDFDocument, type PDFFont, StandardFonts } from 'pdf-lib';

const [WIDTH, HEIGHT] = PageSizes.Letter;
const MARGIN = 56;
const TITLE_SIZE = 18;
const TEXT_SIZE = 11;
const LINE_SPACING = 1.45;

/** The standard fonts only cover Western European text, and pdf-lib throws on any other character. */
const printable = (text: string, font: PDFFont) => {
  const known = new Set(font.getCharacterSet());
  return [...text].map(character => (known.has(character.codePointAt(0) ?? 0) ? character : '?')).join('');
};

const wrap = (line: string, font: PDFFont, size: number) => {
  const [first, ...words] = printable(line, font).split(' ');
  const rows = [first];
  for (const word of words) {
    const longer = `${rows.at(-1)} ${word}`;
    if (font.widthOfTextAtSize(longer, size) > WIDTH - 2 * MARGIN) rows.push(word);
    else rows[rows.length - 1] = longer;
  }
  return rows;
};

/** A real PDF of a title and plain text, on as many pages as it needs. The same input gives the same bytes. */
export const pdfOf = async (title: string, text: string) => {
  const pdf = await PDFDocument.create({ updateMetadata: false });
  pdf.setTitle(title);
  let page = pdf.addPage(PageSizes.Letter);
  let y = HEIGHT - MARGIN;

  const write = (content: string, font: PDFFont, size: number) => {
    for (const row of content.split(/\r?\n/).flatMap(line => wrap(line, font, size))) {
      if (y < MARGIN + size) {
        page = pdf.addPage(PageSizes.Letter);
        y = HEIGHT - MARGIN;
      }
      y -= size * LINE_SPACING;
      page.drawText(row, { x: MARGIN, y, font, size });
    }
  };

  write(title, await pdf.embedFont(StandardFonts.HelveticaBold), TITLE_SIZE);
  write(`\n${text}`, await pdf.embedFont(StandardFonts.Helvetica), TEXT_SIZE);
  return Buffer.from(await pdf.save());
};

/** The same PDF as an HTTP response. */
export const pdfResponse = async (title: string, text: string) =>
  new Response(await pdfOf(title, text), { headers: { 'content-type': 'application/pdf' } });
