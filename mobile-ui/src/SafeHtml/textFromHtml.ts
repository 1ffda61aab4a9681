/*
 * Flattens the blocks of parsed HTML into one string, with a line break between blocks and between
 * table rows.
 */
import type { Block, Cell, Span } from './blocks';
import { readHtml } from './readHtml';

/**
 * The mark goes inside the outer spaces: " old " becomes " [crossed out: old] ", and blank text
 * gets none.
 */
export const textOfSpans = (spans: Span[]) =>
  spans
    .map(({ text, isStruck }) => (isStruck ? text.replace(/\S(.*\S)?/s, '[crossed out: $&]') : text))
    .join('');

/**
 * A line break within a cell would look like a new row.
 */
export const textOfCell = ({ blocks }: Cell) => blocks.map(textOfBlock).join(' ').replaceAll('\n', ' ');

/**
 * An "a" that spans 3 columns before "b" gives "a |  |  | b", so "b" keeps its place.
 */
const textOfRow = (row: Cell[]) =>
  row
    .flatMap(cell => [textOfCell(cell), ...Array<string>(cell.columnSpan - 1).fill('')])
    .join(' | ')
    .trim();

const textOfBlock = (block: Block): string => {
  if (block.kind === 'rule') return '';
  const text = block.kind === 'table' ? block.rows.map(textOfRow).join('\n') : textOfSpans(block.spans);
  return [block.marker, text].filter(Boolean).join(' ');
};

/**
 * Converts HTML to plain text. Table cells are separated by "|", and struck-through text is marked as crossed
 * out.
 */
export const textFromHtml = (html: string) => readHtml(html).map(textOfBlock).join('\n');
