/*
 * Checks the endings and media types derived for files, including upper-case input, a type with
 * parameters, dots that don't start a real extension, and types or endings that the table lacks.
 */
import { fileEndingOf, mediaTypeOf } from './mediaTypes';

test.each([
  ['scan', 'text/plain; charset=utf-8', 'txt'],
  ['Photo.HEIC', 'application/octet-stream', 'heic'],
  ['Letter of Dr. Raman', 'IMAGE/JPEG', 'jpg'],
  ['Report.v2', 'application/pdf', 'pdf'],
  ['Visit.ics', 'text/calendar', 'ics'],
  ['scans', 'application/zip', 'zip'],
  ['scan', '', ''],
])('the file "%s" of type "%s" ends in "%s"', (name, type, ending) => {
  expect(fileEndingOf(name, type)).toBe(ending);
});

test.each([
  ['IMG_1.HEIC', 'image/heic'],
  ['a.b.csv', 'text/csv'],
  ['scan', 'application/octet-stream'],
])('%s has the type %s', (name, type) => {
  expect(mediaTypeOf(name)).toBe(type);
});
