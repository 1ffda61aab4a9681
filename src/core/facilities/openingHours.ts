import { timeOfDay } from '#/core/dates/moments';

/** One day's opening hours. No times means closed. */
export interface DayHours {
  dayOfWeek: string;
  openingTime?: string | null;
  closingTime?: string | null;
}

type OpeningStatus = { isOpen: true; closesAt: Date } | { isOpen: false; opensAt?: Date };

const DAYS = 7;

const timeOn = (now: Date, daysAhead: number, time: string) =>
  new Date(now.getFullYear(), now.getMonth(), now.getDate() + daysAhead, ...timeOfDay(time));

const dayOf = (week: DayHours[], now: Date, daysAhead: number): DayHours | undefined =>
  week[(now.getDay() + daysAhead + DAYS) % DAYS];

const hoursOn = (week: DayHours[], now: Date, daysAhead: number) => {
  const day = dayOf(week, now, daysAhead);
  if (!day?.openingTime || !day.closingTime) return undefined;

  const opens = timeOn(now, daysAhead, day.openingTime);
  const closes = timeOn(now, daysAhead, day.closingTime);
  const closesNextDay = closes < opens;
  return { opens, closes: closesNextDay ? timeOn(now, daysAhead + 1, day.closingTime) : closes };
};

/**
 * Whether a place is open now, and when it closes or opens. The week starts on Sunday. Returns nothing on a
 * closed day, unless yesterday's hours run past midnight.
 */
export const openingStatus = (week: DayHours[], now: Date): OpeningStatus | undefined => {
  const today = hoursOn(week, now, 0);
  const running = [today, hoursOn(week, now, -1)].find(
    hours => hours && hours.opens < now && now < hours.closes,
  );
  if (running) return { isOpen: true, closesAt: running.closes };
  if (!today) return undefined;

  const firstDay = now < today.closes ? 0 : 1;
  for (let daysAhead = firstDay; daysAhead < firstDay + DAYS; daysAhead++) {
    const openingTime = dayOf(week, now, daysAhead)?.openingTime;
    if (openingTime) return { isOpen: false, opensAt: timeOn(now, daysAhead, openingTime) };
  }
  return { isOpen: false };
};
