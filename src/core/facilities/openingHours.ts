import { timeOfDay } from '#/core/dates/moments';

/** One day's opening hours. No times means closed. */
export interface DayHours {
  dayOfWeek: string;
  openingTime?: string | null;
  closingTime?: string | null;
}

type OpeningStatus = { isOpen: true; closesAt: Date } | { isOpen: false; opensAt: Date };

const DAYS = 7;

const timeOn = (now: Date, daysAhead: number, time: string) =>
  new Date(now.getFullYear(), now.getMonth(), now.getDate() + daysAhead, ...timeOfDay(time));

/** The week starts on Sunday. */
const hoursOn = (week: DayHours[], now: Date, daysAhead: number) => {
  const day: DayHours | undefined = week[(now.getDay() + daysAhead + DAYS) % DAYS];
  if (!day?.openingTime || !day.closingTime) return undefined;

  const opens = timeOn(now, daysAhead, day.openingTime);
  const closes = timeOn(now, daysAhead, day.closingTime);
  const closesNextDay = closes < opens;
  return { opens, closes: closesNextDay ? timeOn(now, daysAhead + 1, day.closingTime) : closes };
};

/** Whether a place is open now, and when it closes or opens. Undefined if it has no hours on any day. */
export const openingStatus = (week: DayHours[] | null | undefined, now: Date): OpeningStatus | undefined => {
  if (!week) return undefined;
  const running = [0, -1]
    .map(daysAhead => hoursOn(week, now, daysAhead))
    .find(hours => hours && hours.opens < now && now < hours.closes);
  if (running) return { isOpen: true, closesAt: running.closes };

  for (let daysAhead = 0; daysAhead <= DAYS; daysAhead++) {
    const hours = hoursOn(week, now, daysAhead);
    if (hours && now <= hours.opens) return { isOpen: false, opensAt: hours.opens };
  }
  return undefined;
};
