/** A horizontal strip of a laid-out page. */
export interface Band {
  top: number;
  bottom: number;
}

/** Browsers round the boxes of text, so lines that only touch may overlap by this much. */
const ROUNDING = 1;

/** Divides a page into sheets that end between the unbreakable bands, and are at least half full. */
export const pageBreaks = (unbreakable: Band[], pageHeight: number, sheetHeight: number) => {
  const bands = unbreakable.filter(({ top, bottom }) => bottom - top < sheetHeight / 2);
  /** The top of the highest band that a break here would cut, or the break itself if it cuts none. */
  const topOfCut = (at: number) =>
    bands.reduce(
      (highest, { top, bottom }) =>
        top + ROUNDING < at && bottom - ROUNDING > at ? Math.min(highest, top) : highest,
      at,
    );

  const sheets: Band[] = [];
  let top = 0;
  while (pageHeight - top > sheetHeight + ROUNDING) {
    const full = top + sheetHeight;
    const half = top + sheetHeight / 2;
    let bottom = full;
    while (bottom > half && topOfCut(bottom) < bottom) bottom = topOfCut(bottom);
    // Lines side by side may leave no gap at all. Then the next sheet repeats the ones that were cut.
    if (bottom <= half) bottom = full;
    sheets.push({ top, bottom });
    top = topOfCut(bottom);
  }
  return [...sheets, { top, bottom: pageHeight }];
};
