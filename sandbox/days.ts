import { format, subDays } from 'date-fns';

/** A day as yyyy-MM-dd; a negative count is in the future. */
export const dayBefore = (days: number) => format(subDays(new Date(), days), 'yyyy-MM-dd');
