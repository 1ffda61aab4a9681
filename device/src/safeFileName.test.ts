import { safeFileName } from './safeFileName';

test.each([
  ['Statement 1.5.2024', 'Statement 1.5.2024.pdf'],
  ['HIV 1/2 Ab: Screen', 'HIV 12 Ab Screen.pdf'],
  ['Visit summary.PDF', 'Visit summary.pdf'],
  ['../../etc/passwd', 'etcpasswd.pdf'],
  ['..\\..\\secret\u0000\n', 'secret.pdf'],
  ['.hidden', 'hidden.pdf'],
  ['invoice\u202Efdp.exe', 'invoicefdp.exe.pdf'],
  [' ??? ', 'Document.pdf'],
  ['', 'Document.pdf'],
  ['Befund für Jürgen 漢字', 'Befund für Jürgen 漢字.pdf'],
  ['long '.repeat(99), `${'long '.repeat(20).trim()}.pdf`],
])('%j becomes %j', (title, name) => {
  expect(safeFileName(title, 'pdf')).toBe(name);
});

test.each([
  ['PDF', 'Scan.pdf'],
  ['mp4', 'Scan.mp4'],
  ['x/../y', 'Scan.bin'],
  ['c++', 'Scan.bin'],
  ['', 'Scan.bin'],
])('the extension %j gives %j', (ending, name) => {
  expect(safeFileName('Scan', ending)).toBe(name);
});
