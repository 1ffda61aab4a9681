import { pageBreaks } from './pageBreaks';

const lines = (pitch: number) =>
  Array.from({ length: 150 / pitch }, (_, row) => ({ top: row * pitch, bottom: row * pitch + 15 }));

test('a sheet ends between two lines', () => {
  expect(pageBreaks(lines(15), 150, 100)).toEqual([
    { top: 0, bottom: 90 },
    { top: 90, bottom: 150 },
  ]);
});

test('where all lines overlap, the next sheet repeats the line that was cut', () => {
  // At a pitch of 10 each break cuts a line, down to the half-full limit, so the sheet stays full
  // and the next starts at 90, the top of the line cut at 100.
  expect(pageBreaks(lines(10), 150, 100)).toEqual([
    { top: 0, bottom: 100 },
    { top: 90, bottom: 150 },
  ]);
});
