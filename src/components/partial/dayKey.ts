import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';

const PATTERN = 'yyyy-MM-dd';

/** Formats a day as "2024-12-30". These keys sort chronologically. */
export const toDayKey = (date: Date) => format(date, PATTERN);

export const fromDayKey = (key: string) => parse(key, PATTERN, new Date());
