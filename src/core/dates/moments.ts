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

/** Today at a time of day such as "8:00 AM", "8:00AM" or "08:00". */
export const parseDateTime = (time: string) => {
  const marker = /AM|PM/.test(time) ? time.slice(-2) : '';
  const [hours, minutes] = time.split(':').map(part => Number.parseInt(part, 10));
  const date = new Date();
  if (marker) date.setHours((hours % 12) + (marker === 'PM' ? 12 : 0), minutes, 0);
  else date.setHours(hours, minutes, 0);
  return date;
};
