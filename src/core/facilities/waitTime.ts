/*
 * Turns a facility's hours and wait into an open state and a translated label.
 */
import i18next from 'i18next';
import { type DayHours, openingStatus } from './openingHours';

/**
 * Missing hours count as closed.
 */
export const isFacilityOpen = (hoursOfOperation?: DayHours[] | null) =>
  Boolean(openingStatus(hoursOfOperation, new Date())?.isOpen);

/** A wait of 0 has no label. */
export const getEstimatedWaitTime = (waitTimeSeconds?: number | null) => {
  if (!waitTimeSeconds) return undefined;
  const t = i18next.getFixedT(null, 'util-facility');
  const minutes = waitTimeSeconds / 60;
  if (minutes < 5) return t('lessThan');
  // Compared before rounding: 2700 seconds give "45 min", 2701 already "> 45 min".
  return minutes > 45 ? t('moreThan') : t('timeMinutes', { minutes: Math.round(minutes) });
};
