import { format, isThisYear, isToday } from 'date-fns';

const timeFormatter = (thisYear: string, earlier: string) => (milliseconds: number) => {
  if (!milliseconds) return '';
  if (isToday(milliseconds)) return format(milliseconds, 'h:mm a');
  return format(milliseconds, isThisYear(milliseconds) ? thisYear : earlier);
};

export const formatRowTime = timeFormatter('MMM d', 'MMM yyyy');
export const formatEntryTime = timeFormatter('MMM d, h:mm a', 'MMM d yyyy, h:mm a');
