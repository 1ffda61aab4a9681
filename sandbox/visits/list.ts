import { formatInTimeZone } from 'date-fns-tz';
import type { Visit } from './data';

export interface Wanted {
  limit?: number;
  showCancelled?: boolean;
  showPast?: boolean;
  sortOrder?: string;
  startDate?: string;
  endDate?: string;
}

const dayOf = ({ timezoneIana }: Visit, moment: Date | string) =>
  formatInTimeZone(moment, timezoneIana, 'yyyy-MM-dd');

const isWanted = (visit: Visit, { showCancelled, showPast, startDate, endDate }: Wanted) => {
  const now = new Date();
  const day = dayOf(visit, visit.startDateTime);
  // With a start date and no end date, the service returns future visits too.
  const isOpenEnded = Boolean(startDate && !endDate);
  const isInTime = showPast ? isOpenEnded || new Date(visit.startDateTime) <= now : day >= dayOf(visit, now);
  return (
    isInTime &&
    (showCancelled || visit.appointmentStatus !== 'CANCELLED') &&
    !(startDate && day < startDate) &&
    !(endDate && day > endDate)
  );
};

/** A day with both past and future visits belongs to both lists. */
export const listVisits = (visits: Visit[], wanted: Wanted) => {
  const direction = wanted.sortOrder?.toLowerCase() === 'desc' ? -1 : 1;
  return visits
    .filter(visit => isWanted(visit, wanted))
    .sort((one, other) => direction * (Date.parse(one.startDateTime) - Date.parse(other.startDateTime)))
    .slice(0, wanted.limit);
};
