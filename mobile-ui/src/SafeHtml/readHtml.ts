/*
 * Turns an HTML string into a list of text blocks, rules and tables. The parsed tree is walked
 * depth first, and each element gets a new context derived from the one around it, so formats and
 * depths end with the element that set them. Text collects in a writer until a block boundary ends
 * it. Each table cell is read by a further `readBlocks` call with its own writer, so its blocks
 * nest inside the table's block.
 */
import type { Block, Cell, TextFormat, TextKind } from './blocks';
import { blockWriter } from './blockWriter';
import { bullet, listMarkers } from './listMarkers';
import { type HtmlElement, parseHtml } from './parseHtml';
import { tableGrid } from './tableGrid';
import { formatInside } from './textFormat';

/** What an element's content inherits from the elements around it. */
interface Context {
  format: TextFormat;
  kind: TextKind;
  keepsWhiteSpace: boolean;
  isQuoted: boolean;
  listDepth: number;
  /**
   * Goes on counting inside cells, where the list depth starts again at 0, so that the limit holds
   * for the whole nest of tables.
   */
  tableDepth: number;
  markerOf: (item: HtmlElement) => string;
}

const HEADINGS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
const LISTS = ['ul', 'ol', 'menu', 'dir'];

/** Block-level tags. */
const BLOCKS = new Set([
  ...HEADINGS,
  ...LISTS,
  ...`address article aside blockquote body caption center dd details dialog div dl dt fieldset figcaption figure
    footer form header hgroup hr legend li main nav p pre search section summary table td th tr`.split(/\s+/),
]);

/** Tables nested deeper than this are read cell by cell. */
const MAX_TABLE_DEPTH = 12;

const TOP_LEVEL: Context = {
  format: {},
  kind: 'paragraph',
  keepsWhiteSpace: false,
  isQuoted: false,
  listDepth: 0,
  tableDepth: 0,
  markerOf: bullet,
};

/**
 * A style can turn an inline tag into a block, but not a block tag into an inline one. The pattern
 * is anchored, so `inline-block` stays inline.
 */
const isBlock = ({ name, style }: HtmlElement) =>
  BLOCKS.has(name) || /^(block|flex|grid|list-item|table)/.test(style.get('display') ?? '');

const kindOf = (name: string): TextKind | undefined => {
  if (name === 'pre') return 'preformatted';
  if (HEADINGS.includes(name)) return 'heading';
};

const CHECKBOXES = { checkbox: ['☐', '☑'], radio: ['○', '◉'] };

/** A filled-in form's field as text. */
const fieldText = ({ type = 'text', value = '', ...attributes }: HtmlElement['attributes']) => {
  // Types such as "number" or "hidden" give an empty text, while a missing type counts as "text".
  const kind = type.toLowerCase();
  // The mere presence of `checked` counts, whatever its value. The trailing space parts the box
  // from its label.
  if (kind === 'checkbox' || kind === 'radio') return `${CHECKBOXES[kind]['checked' in attributes ? 1 : 0]} `;
  return kind === 'text' ? value : '';
};

/**
 * Quoting and kept white space only ever switch on: `white-space: normal` inside a `<pre>` doesn't
 * collapse spaces again. The depths include the element itself, so an outermost list has depth 1.
 */
const contextInside = (element: HtmlElement, outer: Context): Context => {
  const { name, style } = element;
  const isList = LISTS.includes(name);
  return {
    format: formatInside(element, outer.format),
    kind: kindOf(name) ?? outer.kind,
    keepsWhiteSpace: outer.keepsWhiteSpace || name === 'pre' || /^pre/.test(style.get('white-space') ?? ''),
    isQuoted: outer.isQuoted || name === 'blockquote',
    listDepth: outer.listDepth + (isList ? 1 : 0),
    tableDepth: outer.tableDepth + (name === 'table' ? 1 : 0),
    markerOf: isList ? listMarkers(element) : outer.markerOf,
  };
};

/** A cell also inherits from its row, which may be struck through as a whole. */
const readCell = (cell: HtmlElement, table: HtmlElement, context: Context) => {
  let { format } = context;
  // Climbs from the cell to its table because the grid hands over cells without their rows. The
  // cell's own format follows when `readBlocks` reads it as an element.
  for (let row = cell.parent; row && row !== table; row = row.parent) format = formatInside(row, format);
  return readBlocks([cell], { ...context, format, listDepth: 0, isQuoted: false });
};

const readBlocks = (nodes: HtmlElement['children'], top: Context): Block[] => {
  const writer = blockWriter();

  const readTable = (table: HtmlElement, context: Context) => {
    // Slots are counted, not columns: rows that each hold one cell with a `colspan` of 3 still
    // make a layout table.
    const { grid, outside } = tableGrid(table);
    // A one-column table is only there for layout.
    if (grid.every(slots => slots.length < 2)) return readAll(table.children, context);

    readAll(outside, context);
    writer.endText(context.kind, context);
    // A slot without an element becomes an empty cell, so that the cells after it keep their
    // column. Rows without any content are dropped, among them the empty one that starts each
    // grid.
    const rows = grid
      .map(slots =>
        slots.map(
          ({ element, columnSpan }): Cell => ({
            blocks: element ? readCell(element, table, context) : [],
            columnSpan,
            isHeader: element?.name === 'th',
          }),
        ),
      )
      .filter(cells => cells.some(({ blocks }) => blocks.length));
    if (rows.length) writer.addBlock({ kind: 'table', rows }, context);
  };

  const readElement = (element: HtmlElement, outer: Context) => {
    const { name, attributes, children, isHidden } = element;
    const context = contextInside(element, outer);
    // Text before a block belongs to its surroundings, so it ends with the outer kind: in
    // `<div>a<h2>b</h2></div>`, "a" becomes a paragraph and "b" a heading.
    if (isBlock(element)) writer.endText(outer.kind, outer);

    if (name === 'br') writer.addVerbatim('\n', outer.format);
    if (name === 'img' && !isHidden) writer.addText(attributes.alt ?? '', context.format);
    if (name === 'input' && !isHidden) writer.addText(fieldText(attributes), context.format);
    if (name === 'hr') writer.addBlock({ kind: 'rule' }, context);
    // The item begins after the text before it has ended, and ends after its own text has. Its
    // marker comes from the nearest list around it, or is a bullet if there is none.
    if (name === 'li') writer.beginItem(context.markerOf(element), context);

    // The depth counts this table too, so the twelfth level is still a grid and the thirteenth is
    // read as running content.
    if (name === 'table' && context.tableDepth <= MAX_TABLE_DEPTH) readTable(element, context);
    else readAll(children, context);

    if (isBlock(element)) writer.endText(context.kind, context);
    if (name === 'li') writer.endItem();
  };

  const readAll = (children: HtmlElement['children'], context: Context) => {
    for (const child of children) {
      if (typeof child !== 'string') readElement(child, context);
      else if (context.keepsWhiteSpace) writer.addVerbatim(child, context.format);
      else writer.addText(child, context.format);
    }
  };

  readAll(nodes, top);
  // Ends text that no block has ended, as when the input is a bare "Hello".
  writer.endText(top.kind, top);
  return writer.blocks;
};

/**
 * Parses untrusted HTML into text blocks. Only structure, a few text styles and safe links survive; other
 * tags leave their text, and scripts, frames, styles, SVG and hidden elements are dropped.
 */
export const readHtml = (html: string) => readBlocks(parseHtml(html).children, TOP_LEVEL);
