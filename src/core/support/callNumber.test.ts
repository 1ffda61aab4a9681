/*
 * Checks the link that `callNumber` opens: blanks and brackets are removed, while the hyphen
 * stays.
 */
import { links } from '@wren/device';
import { callNumber } from './callNumber';

it('dials a number that is written with blanks and brackets', async () => {
  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  await callNumber('(480) 555-0160');
  expect(open).toHaveBeenCalledWith('tel:480555-0160');
});
