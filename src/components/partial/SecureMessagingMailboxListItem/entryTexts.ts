import { decodeEntities } from '@wren/mobile-ui';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import DateUtil from '#/core/dates/DateUtil';

/** Days are in the device's time zone. */
export const dateTextOf = (sentAt: string, yesterday: string) => {
  const daysAgo = differenceInCalendarDays(new Date(), new Date(sentAt));
  if (daysAgo === 1) return yesterday;
  return DateUtil.formatDate(sentAt, daysAgo === 0 ? 'h:mm a' : 'MMM d, yyyy');
};

export const previewOf = (bodyPreview: string) =>
  decodeEntities(
    bodyPreview
      .trim()
      .replace(/&rsquo;/gi, "'")
      .replace(/&nbsp;/gi, ' ')
      .replace(/&(quot|ldquo|rdquo);/gi, '"'),
  );
