import { applyMask, editMasked, type Mask } from './mask';

const date: Mask = { type: 'datetime', options: { format: 'MM/DD/YYYY' } };
const phone: Mask = { type: 'custom', options: { mask: '+1 999-999-9999' } };

test.each([
  [date, '', ''],
  [date, '12', '12'],
  [date, '123', '12/3'],
  [date, '12/', '12/'],
  [date, '12312001', '12/31/2001'],
  [date, '3/5/2001', '03/05/2001'],
  [date, '12/31/20019', '12/31/2001'],
  [date, 'ab', ''],
  [phone, '5', '+1 5'],
  [phone, '+1 ', '+1 '],
  [phone, '+1', '+1'],
  [phone, '5551234567', '+1 555-123-4567'],
  [phone, '15551234567', '+1 555-123-4567'],
  [phone, '(555) 123-4567', '+1 555-123-4567'],
  [phone, '+1 555-123-45678', '+1 555-123-4567'],
])('%j formats "%s" as "%s"', (mask, typed, masked) => {
  expect(applyMask(mask, typed)).toBe(masked);
});

// "|" is the caret.
test.each([
  [date, '12/2|/1990', '12/2|/1990'],
  [date, '12/26|/1990', '12/26|/1990'],
  [date, '12/|/1990', '12/|/1990'],
  [date, '12/256|/1990', '12/256|/1990'],
  [date, '1/256|/1990', '1/256|/1990'],
  [date, '12|25/1990', '12|/25/1990'],
  [date, '112|5/1990', '11/2|5/1990'],
  [date, '12/2x|5/1990', '12/2|5/1990'],
  [phone, '+1 555-1|3-4567', '+1 555-1|3-4567'],
  [phone, '+1 555-129|3-4567', '+1 555-129|3-4567'],
  [phone, '+1 555-12|34-567', '+1 555-12|3-4567'],
  [phone, '+| 555-123-4567', '+1| 555-123-4567'],
])('%j formats the edit "%s" as "%s"', (mask, typed, shown) => {
  const typedCaret = typed.indexOf('|');
  const { text, caret = typedCaret } = editMasked(mask, typed.replace('|', ''), typedCaret);
  expect(`${text.slice(0, caret)}|${text.slice(caret)}`).toBe(shown);
});
