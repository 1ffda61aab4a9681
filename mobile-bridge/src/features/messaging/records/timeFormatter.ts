import { format, isThisYear, isToday } from 'date-fns';

/** Returns a function that formats milliseconds: today as the time alone, other days by the given patterns. */
export const timeFormatter = (thisYear: string, otherYears: string) => (milliseconds: number) => {
  if (!milliseconds) return '';
  if (isToday(milliseconds)) return format(milliseconds, 'h:mm a');
  return format(milliseconds, isThisYear(milliseconds) ? thisYear : otherYears);
};
