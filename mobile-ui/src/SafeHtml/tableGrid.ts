import type { HtmlElement } from './parseHtml';

/** A part of a row. It has no element where cells from earlier rows span into it. */
interface Slot {
  element?: HtmlElement;
  columnSpan: number;
}

/** Spans end here. Otherwise cells that span a thousand rows would add columns with every row. */
const MAX_COLUMNS = 100;

const span = (text = '') => Math.max(1, Number.parseInt(text, 10) || 1);

const isCell = ({ name }: HtmlElement) => name === 'td' || name === 'th';

/** Rows and their groups, but also a `<form>` or `<font>` that old markup puts around them. */
const containsCells = ({ name, children }: HtmlElement): boolean => {
  if (name === 'table') return false;
  for (const child of children)
    if (typeof child !== 'string' && (isCell(child) || containsCells(child))) return true;
  return false;
};

/** The table's cells row by row, and any content outside any cell, such as its caption. */
const collect = (table: HtmlElement) => {
  const rows: HtmlElement[][] = [[]];
  const outside: HtmlElement['children'] = [];
  const visit = ({ name, children }: HtmlElement) => {
    if (name === 'tr') rows.push([]);
    for (const child of children) {
      if (typeof child === 'string') outside.push(child);
      else if (isCell(child)) rows.at(-1)!.push(child);
      else if (child.name === 'tr' || containsCells(child)) visit(child);
      else outside.push(child);
    }
  };
  visit(table);
  return { rows, outside };
};

/** Lays a table's cells out so that each stays in its column, whatever the cells before and above it span. */
export const tableGrid = (table: HtmlElement) => {
  const { rows, outside } = collect(table);
  /** For each column, the first row in which it is free again. */
  const freeFrom: number[] = [];

  const grid = rows.map((cells, row) => {
    const slots: Slot[] = [];
    let column = 0;
    for (const element of cells) {
      const start = column;
      while (freeFrom[column] > row) column++;
      if (column > start) slots.push({ columnSpan: column - start });
      const columnSpan = Math.max(1, Math.min(span(element.attributes.colspan), MAX_COLUMNS - column));
      slots.push({ element, columnSpan });
      for (const end = column + columnSpan; column < end; column++) {
        if (column < MAX_COLUMNS) freeFrom[column] = row + span(element.attributes.rowspan);
      }
    }
    return slots;
  });
  return { grid, outside };
};
