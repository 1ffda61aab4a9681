import { getFormattedFilename, refusalOf } from './attachmentRules';

const file = (fileName: string, size: number) => ({ fileName, size, uri: '', type: '' });

test.each([
  ['rash.png', 20_000_000, undefined],
  ['rash.png', 20_000_001, 'toast.fileTooBig'],
  ['rash.png', 0, 'toast.fileTooBig'],
  ['labs.pdf', 20_000_001, 'toast.duplicateFile'],
])('%s of %i bytes is refused with %s', (name, size, refusal) => {
  expect(refusalOf(file(name, size), [file('labs.pdf', 1)])).toBe(refusal);
});

test.each([
  ['blood results of may.2026.pdf', 2, 'blood results of may...pdf'],
  ['blood results of may.pdf', 3, 'blood results of may.pdf'],
  ['blood results of last may', 2, 'blood results of las...'],
])('"%s" at pixel ratio %i shows as "%s"', (name, pixelRatio, shown) => {
  expect(getFormattedFilename(name, pixelRatio)).toBe(shown);
});
