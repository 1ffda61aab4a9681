import { formatDateAtVisitTimezone, formatWallTime } from '../../../formats';
import type { DateVariant, Provider } from '../records/Appointment';

const rowPattern = 'EE, MMM d, h:mm a';

const withZone: Record<DateVariant, string> = {
  past: rowPattern,
  upcoming: rowPattern,
  upcomingCard: "EE, MMM d 'at' h:mm a",
};

const withoutZone: Record<DateVariant, string> = {
  past: rowPattern,
  upcoming: rowPattern,
  upcomingCard: 'EE, MMMM d, h:mm aaa',
};

/** "Tue, Mar 5, 3:30 PM EST" */
export const formatVisitDate = (
  date: string | null | undefined,
  timeZone: string | null | undefined,
  variant: DateVariant,
) => formatDateAtVisitTimezone(date, timeZone, withZone[variant]);

/** "Tue, March 5, 3:30 pm" */
export const formatUpcomingVisitCardDate = (
  date: string | null | undefined,
  timeZone: string | null | undefined,
  variant: DateVariant,
) => formatWallTime(date, timeZone, withoutZone[variant]);

export const getProviderName = (provider?: Omit<Provider, 'providerId' | 'imageUrl'> | null) => {
  if (!provider) return null;
  const { displayName, firstName, lastName, specialty } = provider;
  if (displayName) return displayName;
  if (!firstName || !lastName) return specialty || null;
  return [`${firstName} ${lastName}`, specialty].filter(Boolean).join(', ');
};
