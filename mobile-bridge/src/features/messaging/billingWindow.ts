import { format, subYears } from 'date-fns';
import { dateFormats } from '../../formats';

/** A billing question can be about a visit of the last three years. */
export const billingWindow = () => ({ startDate: format(subYears(new Date(), 3), dateFormats.dbDate) });
