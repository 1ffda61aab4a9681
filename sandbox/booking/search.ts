/*
 * Finds open slots and returns them in pages, with one entry for each calendar and day. Calendars
 * are filtered by provider and place, `openDays` walks each remaining one day by day, and the
 * merged entries are sorted by the same key that serves as cursor. What counts as open depends on
 * the caller's world and session, so two sessions can get different results for one search.
 */
import type { RequestContext } from '../capability';
import { type Geo, milesFrom } from '../places/distance';
import { type Calendar, calendars } from './calendars';
import { isOpenTo } from './reservations';
import { daysAfter, monthsAfter, type Slot, slotsOn, todayAt, weekdayOf } from './slots';

export interface Search {
  after?: string | null;
  athenaId?: string | null;
  calendarIds?: string[] | null;
  daysOfWeek?: string[] | null;
  firstAvailableDatePerCalendarOnly?: boolean | null;
  gender?: string | null;
  geo?: Geo | null;
  language?: string | null;
  maxStartTime?: string | null;
  minStartDate?: string | null;
  minStartTime?: string | null;
}

export interface Availability {
  date: string;
  calendarId: string;
  calendar: Calendar;
  timeSlots: Slot[];
}

const PAGE_SIZE = 20;
const MONTHS_SEARCHED = 6;

/**
 * A department without coordinates never matches a search by place. The radius is in miles.
 */
const isWithin = (geo: Geo, { department: { latitude: lat, longitude: lng } }: Calendar) =>
  lat !== null && lng !== null && milesFrom(geo, { lat, lng }) <= geo.radius;

/**
 * A filter that is null or left out restricts nothing. An empty `calendarIds` list matches no
 * calendar, whereas an empty `daysOfWeek` allows every day.
 */
const matches = (calendar: Calendar, { athenaId, calendarIds, gender, geo, language }: Search) =>
  (!calendarIds || calendarIds.includes(calendar.calendarId)) &&
  (!athenaId || athenaId === calendar.provider.npi) &&
  (!gender || gender === calendar.provider.gender) &&
  (!language || calendar.provider.languages.includes(language)) &&
  (!geo || isWithin(geo, calendar));

/**
 * Cuts out the clock time and ignores date and zone: "1970-01-01T17:00:00.000Z" gives "17:00:00",
 * which is compared with the slot's own start time.
 */
const timeOfDay = (dateTime: string) => dateTime.slice(11, 19);

const startsInTime = ({ startTime }: Slot, { minStartTime, maxStartTime }: Search) =>
  (!minStartTime || startTime >= timeOfDay(minStartTime)) &&
  (!maxStartTime || startTime <= timeOfDay(maxStartTime));

/**
 * A position in the sort order rather than an offset, so that a slot booked meanwhile doesn't shift later
 * pages.
 */
const cursorOf = ({ date, calendarId }: Pick<Availability, 'date' | 'calendarId'>) => `${date} ${calendarId}`;

/** The calendar's first open days after the cursor, `limit` at most. */
const openDays = (calendar: Calendar, search: Search, asked: RequestContext, limit: number) => {
  const { calendarId } = calendar;
  const first = search.minStartDate?.slice(0, 10) ?? todayAt(calendar);
  // The end day itself is excluded, and the months count from `minStartDate` if there is one.
  const end = monthsAfter(first, MONTHS_SEARCHED);
  const found: Availability[] = [];
  for (let date = first; date < end && found.length < limit; date = daysAfter(date, 1)) {
    // Each page walks from the first day again and skips what was shown. With a cursor at calendar
    // 12-102, that day's entry for 11-101 is skipped and the one for 13-101 kept.
    if (search.after && cursorOf({ date, calendarId }) <= search.after) continue;
    if (search.daysOfWeek?.length && !search.daysOfWeek.includes(weekdayOf(date))) continue;
    const timeSlots = slotsOn(calendar, date).filter(
      slot => startsInTime(slot, search) && isOpenTo(asked, slot),
    );
    if (timeSlots.length) found.push({ date, calendarId, calendar, timeSlots });
  }
  return found;
};

export const searchAvailabilities = (search: Search, asked: RequestContext) => {
  // A whole page could come from a single calendar, so each one delivers up to 20 entries, and one
  // more to reveal that another page follows. With one day per calendar, the ten calendars fit on
  // one page.
  const limit = search.firstAvailableDatePerCalendarOnly ? 1 : PAGE_SIZE + 1;
  const found = calendars
    .filter(calendar => matches(calendar, search))
    .flatMap(calendar => openDays(calendar, search, asked, limit))
    .sort((one, other) => (cursorOf(one) < cursorOf(other) ? -1 : 1));
  // Points at the last entry shown, since the next page starts strictly after it: with 21 entries
  // found it is the 20th, with exactly 20 there is no cursor.
  const nextCursor = found.length > PAGE_SIZE ? cursorOf(found[PAGE_SIZE - 1]) : null;
  return { pages: found.slice(0, PAGE_SIZE), pageInfo: { nextCursor } };
};
