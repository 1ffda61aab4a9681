import { fileEndingOf, mediaTypeOf } from './mediaTypes';

test.each([
  ['text/plain; charset=utf-8', 'txt'],
  ['IMAGE/JPEG', 'jpg'],
  ['application/zip', 'zip'],
  ['', ''],
])('a file of type "%s" ends in "%s"', (type, ending) => {
  expect(fileEndingOf(type)).toBe(ending);
});

test.each([
  ['IMG_1.HEIC', 'image/heic'],
  ['a.b.csv', 'text/csv'],
  ['scan', 'application/octet-stream'],
])('%s has the type %s', (name, type) => {
  expect(mediaTypeOf(name)).toBe(type);
});
