import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTheme } from '../theme';
import type { Block, Cell } from './blocks';
import { textOfCell } from './textFromHtml';

interface HtmlTableProps {
  rows: Cell[][];
  renderBlocks: (blocks: Block[]) => ReactNode;
}

const CELL_PADDING = 4;
/** A generous average for body text. */
const CHARACTER_WIDTH = 10;
const MAX_WORD_LENGTH = 18;

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

const withColumns = (cells: Cell[]) => {
  let end = 0;
  return cells.map(cell => {
    end += cell.columnSpan;
    return { cell, start: end - cell.columnSpan, end };
  });
};

/** Wide enough for each column's longest word, so that no value breaks in the middle. */
const columnWidths = (rows: Cell[][], fontScale: number) => {
  const widths: number[] = [];
  for (const { cell, start, end } of rows.flatMap(withColumns)) {
    const longestWord = textOfCell(cell)
      .split(' ')
      .reduce((longest, { length }) => Math.max(longest, length), 0);
    const width = Math.min(longestWord, MAX_WORD_LENGTH) * CHARACTER_WIDTH * fontScale + 2 * CELL_PADDING;
    for (let column = start; column < end; column++) {
      widths[column] = Math.max(widths[column] ?? 0, width / cell.columnSpan);
    }
  }
  return widths;
};

/** Fills the available width, and scrolls sideways where its columns need more. */
export const HtmlTable = ({ rows, renderBlocks }: HtmlTableProps) => {
  const { theme } = useTheme();
  const widths = columnWidths(rows, useWindowDimensions().fontScale);
  const minWidth = sum(widths);
  const borderColor = theme.colors['color-border-secondary-default'];

  return (
    <ScrollView
      horizontal
      persistentScrollbar
      tabIndex={0}
      contentContainerStyle={{ width: '100%', minWidth }}
    >
      <View role="table" style={styles.table}>
        {rows.map((cells, row) => (
          <View key={row} role="row" style={[styles.row, { borderColor }]}>
            {withColumns(cells).map(({ cell, start, end }) => (
              <View
                key={start}
                role={cell.isHeader && cell.blocks.length ? (row ? 'rowheader' : 'columnheader') : 'cell'}
                style={[styles.cell, { width: `${(100 * sum(widths.slice(start, end))) / minWidth}%` }]}
              >
                {renderBlocks(cell.blocks)}
              </View>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  table: { flex: 1 },
  row: { flexDirection: 'row', borderBottomWidth: 1 },
  cell: { gap: 4, padding: CELL_PADDING },
});
