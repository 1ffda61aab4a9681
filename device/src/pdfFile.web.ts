/** A searchable, selectable word. Its position is in points from the page's lower left corner. */
export interface PdfWord {
  text: string;
  left: number;
  bottom: number;
  width: number;
  height: number;
}

export interface PdfPage {
  /** RGB pixels, deflated. */
  picture: Uint8Array<ArrayBuffer>;
  /**
   * Both sizes are in pixels and must match the inflated data, at three bytes per pixel. They
   * don't affect the size on the sheet, which the picture always fills.
   */
  pictureWidth: number;
  pictureHeight: number;
  words: PdfWord[];
}

/** The text layer is invisible, so its font needs no glyphs: character codes map to themselves. */
const FONT =
  '<</Type/Font/Subtype/Type0/BaseFont/Helvetica/Encoding/Identity-H/DescendantFonts[4 0 R]/ToUnicode 6 0 R>>';
const LETTERS =
  '<</Type/Font/Subtype/CIDFontType2/BaseFont/Helvetica/FontDescriptor 5 0 R/DW 500/CIDSystemInfo<</Registry(Adobe)/Ordering(Identity)/Supplement 0>>>>';
const MEASURES =
  '<</Type/FontDescriptor/FontName/Helvetica/Flags 4/FontBBox[0 -200 1000 900]/ItalicAngle 0/Ascent 800/Descent -200/CapHeight 700/StemV 80>>';
const CHARACTERS = `/CIDInit /ProcSet findresource begin 12 dict begin begincmap
/CMapName /Adobe-Identity-UCS def /CMapType 2 def
1 begincodespacerange <0000> <FFFF> endcodespacerange
1 beginbfrange <0000> <FFFF> <0000> endbfrange
endcmap CMapName currentdict /CMap defineresource pop end end`;
/**
 * The width of every character as a share of the font size. It has to agree with `/DW 500` in
 * `LETTERS`, which counts in thousandths.
 */
const LETTER_WIDTH = 0.5;

const numbers = (...values: number[]) => values.map(value => value.toFixed(2)).join(' ');

/**
 * Each UTF-16 unit becomes four hex digits, because Identity-H reads two-byte codes: "Hi" gives
 * "00480069".
 */
const codes = (text: string) =>
  Array.from({ length: text.length }, (_, index) =>
    text.charCodeAt(index).toString(16).padStart(4, '0'),
  ).join('');

const place = ({ text, left, bottom, width, height }: PdfWord) => {
  // Percentage that makes the word as wide as its box. Four letters at height 10 take 4 * 0.5 * 10
  // = 20 points, so a width of 30 needs 150. The text and the height are divisors and mustn't be
  // empty or zero.
  const stretch = (100 * width) / (text.length * LETTER_WIDTH * height);
  return `/F ${numbers(height)} Tf ${numbers(stretch)} Tz 1 0 0 1 ${numbers(left, bottom)} Tm <${codes(text)}> Tj`;
};

type Part = string | Uint8Array<ArrayBuffer>;

/**
 * For a string, `length` equals the number of bytes only while it is ASCII, since a Blob encodes
 * text as UTF-8.
 */
const stream = (bytes: Part, about = ''): Part[] => [
  `<<${about}/Length ${bytes.length}>>stream\n`,
  bytes,
  '\nendstream',
];

/** Puts the pages, given with their size in points, into one file. */
export const pdfFile = async (pages: PdfPage[], width: number, height: number) => {
  // The six shared objects come first, and the references written into the constants rely on their
  // order. Each page then takes three numbers, for itself, its drawing and its picture, so the
  // second page is object 10.
  const firstPage = 7;
  const pageNumbers = pages.map((_, index) => firstPage + index * 3);
  const objects: Part[][] = [
    ['<</Type/Catalog/Pages 2 0 R>>'],
    [`<</Type/Pages/Count ${pages.length}/Kids[${pageNumbers.map(number => `${number} 0 R`).join(' ')}]>>`],
    [FONT],
    [LETTERS],
    [MEASURES],
    stream(CHARACTERS),
    ...pages.flatMap(({ picture, pictureWidth, pictureHeight, words }, index) => {
      const page = pageNumbers[index];
      // An image occupies a unit square, which `cm` enlarges to the whole sheet. `Q` undoes that
      // scaling before the words are placed in points.
      const drawing = `q ${width} 0 0 ${height} 0 0 cm /P Do Q BT 3 Tr ${words.map(place).join('\n')} ET`;
      return [
        [
          `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${width} ${height}]/Contents ${page + 1} 0 R/Resources<</Font<</F 3 0 R>>/XObject<</P ${page + 2} 0 R>>>>>>`,
        ],
        stream(drawing),
        stream(
          picture,
          `/Type/XObject/Subtype/Image/Width ${pictureWidth}/Height ${pictureHeight}/ColorSpace/DeviceRGB/BitsPerComponent 8/Filter/FlateDecode`,
        ),
      ];
    }),
  ];

  const parts: Part[] = ['%PDF-1.7\n'];
  let length = parts[0].length;
  const add = (part: Part) => {
    parts.push(part);
    // Has to grow with every part, because the file's closing table refers to objects by byte
    // offset.
    length += part.length;
  };
  const starts = objects.map((object, index) => {
    // Taken before the object's header is added, as the offset must point at its number.
    const start = length;
    add(`${index + 1} 0 obj\n`);
    object.forEach(add);
    add('\nendobj\n');
    return start;
  });
  const table = length;
  // A row must be exactly 20 bytes long, hence the padding and the space before the line break.
  const rows = starts.map(start => `${String(start).padStart(10, '0')} 00000 n \n`);
  // One more than the objects, for the free entry numbered 0 that opens the table.
  add(`xref\n0 ${rows.length + 1}\n0000000000 65535 f \n${rows.join('')}`);
  add(`trailer<</Size ${rows.length + 1}/Root 1 0 R>>\nstartxref\n${table}\n%%EOF`);
  return new Uint8Array(await new Blob(parts).arrayBuffer());
};
