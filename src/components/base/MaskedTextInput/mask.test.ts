import { applyMask, type Mask } from './mask';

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
])('%j brings "%s" to "%s"', (mask, typed, masked) => {
  expect(applyMask(mask, typed)).toBe(masked);
});
