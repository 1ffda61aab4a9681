import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

const MONTHS_SEARCHED = 6;

/** `minStartDate` is a calendar day. Parsed as an instant, it would be the previous day west of Greenwich. */
export const dayOf = (minStartDate: string) => minStartDate.split('T')[0];

export const toMinStartDate = (day: string) => `${day}T00:00:00.000Z`;

/** The formatted first and last day of a search, and the `minStartDate` of the following six months. */
export const searchWindow = (minStartDate?: string | null) => {
  const start = minStartDate ? parseISO(dayOf(minStartDate)) : new Date();
  const nextStart = addMonths(start, MONTHS_SEARCHED);
  return {
    startDate: format(start, 'MMMM do, yyyy'),
    endDate: format(addDays(nextStart, -1), 'MMMM do, yyyy'),
    nextMinStartDate: toMinStartDate(format(nextStart, 'yyyy-MM-dd')),
  };
};
