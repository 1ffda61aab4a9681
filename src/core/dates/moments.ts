/*
 * The date helpers needed at start-up. Separate from `DateUtil`, which pulls in date-fns's formats and
 * locales.
 */
const MILLISECONDS_A_DAY = 86_400_000;

export const dateFromEpoch = (seconds: number) => new Date(Math.trunc(seconds) * 1000).toISOString();

/** Counts the UTC midnights since then. */
export const getDaysToToday = (value: Date | string) => {
  const time = new Date(value).getTime();
  return Math.trunc(Date.now() / MILLISECONDS_A_DAY) - Math.trunc(time / MILLISECONDS_A_DAY);
};

/** The hours and minutes of a time such as "8:00 AM", "8:00AM" or "20:00". */
export const timeOfDay = (time: string): [hours: number, minutes: number] => {
  const [hours, minutes] = time.split(':').map(part => Number.parseInt(part, 10));
  return /AM|PM/.test(time) ? [(hours % 12) + (time.endsWith('PM') ? 12 : 0), minutes] : [hours, minutes];
};

/** Today at that time. */
export const parseDateTime = (time: string) => {
  const date = new Date();
  date.setHours(...timeOfDay(time), 0);
  return date;
};
