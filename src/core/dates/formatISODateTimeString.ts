import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

const ZONE = /(T.*?)(Z|[+-]\d\d:?\d\d)$/;

/** Formats the wall-clock time in the string's own UTC offset, not the device's. */
export const formatISODateTimeString = (text: string, pattern: string) => {
  if (!isValid(parseISO(text))) throw new Error(`Invalid ISO Date String: ${text}`);
  return format(parseISO(text.replace(ZONE, '$1')), pattern);
};
