import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';

const PATTERN = 'yyyy-MM-dd';

/** A calendar day as text, such as "2024-12-30". Keys compare like the days they stand for. */
export const toDayKey = (date: Date) => format(date, PATTERN);

export const fromDayKey = (key: string) => parse(key, PATTERN, new Date());
