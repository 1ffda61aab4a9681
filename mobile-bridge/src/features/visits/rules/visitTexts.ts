/*
 * Builds the date and provider texts for visit lists and cards. Both date functions choose a
 * pattern by variant and leave the time zone work to the shared formatters. The card adds the zone
 * only when the phone's clock would read differently.
 */
import { formatDateAtVisitTimezone, formatWallTime, getOSTimeZone } from '../../../formats';
import type { DateVariant, Provider } from '../records/Appointment';

const rowPattern = 'EE, MMM d, h:mm a';

const listPatterns: Record<DateVariant, string> = {
  past: rowPattern,
  upcoming: rowPattern,
  upcomingCard: "EE, MMM d 'at' h:mm a",
};

const cardPatterns: Record<DateVariant, string> = {
  past: rowPattern,
  upcoming: rowPattern,
  upcomingCard: 'EE, MMMM d, h:mm aaa',
};

/** "Tue, Mar 5, 3:30 PM EST" */
export const formatVisitDate = (
  date: string | null | undefined,
  timeZone: string | null | undefined,
  variant: DateVariant,
) => formatDateAtVisitTimezone(date, timeZone, listPatterns[variant]);

/** "Tue, March 5, 3:30 pm", and "… pm EST" if the device's local time differs. */
export const formatUpcomingVisitCardDate = (
  date: string | null | undefined,
  timeZone: string | null | undefined,
  variant: DateVariant,
) => {
  const wallTime = formatWallTime(date, timeZone, cardPatterns[variant]);
  // Comparing the formatted texts instead of the zone names treats zones with the same clock time
  // as equal. If neither text can be made, both are null and the card gets null.
  const isSameOnPhone = wallTime === formatWallTime(date, getOSTimeZone(), cardPatterns[variant]);
  return isSameOnPhone ? wallTime : formatDateAtVisitTimezone(date, timeZone, cardPatterns[variant]);
};

export const getProviderName = (provider?: Omit<Provider, 'providerId' | 'imageUrl'> | null) => {
  if (!provider) return null;
  const { displayName, firstName, lastName, specialty } = provider;
  if (displayName) return displayName;
  // One name alone isn't shown: "Ada" without a last name gives just the specialty, or null if
  // that is empty too.
  if (!firstName || !lastName) return specialty || null;
  return [`${firstName} ${lastName}`, specialty].filter(Boolean).join(', ');
};
