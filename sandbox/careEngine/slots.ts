/*
 * Generates the urgent care slots of New York centres from their opening hours and remembers for
 * each world which ones are booked. Slots are rebuilt on each request by a fixed rule, and only
 * the IDs of taken slots are stored. Searching and booking share one path, so a slot can be booked
 * only while a search would still offer it.
 */
import { addDays, differenceInCalendarDays, format, isValid, parse } from 'date-fns';
import { fromZonedTime } from 'date-fns-tz';
import { facilities } from '../facilities/data';
import { perWorld, type World } from '../world';

/** All of a market's times are in its time zone. */
export const markets = [
  {
    market_key: 'krt-az-phx',
    name: 'Phoenix',
    timezone: 'America/Phoenix',
    web_scheduling_enabled: true,
    appt_type_ids_in_person: [],
  },
  {
    market_key: 'orl-ny-jfk',
    name: 'New York',
    timezone: 'America/New_York',
    web_scheduling_enabled: true,
    appt_type_ids_in_person: [2851, 2852],
  },
];

const NEW_YORK = markets[1];
const DATE = 'MM/dd/yyyy';
const MINUTES = ['00', '15', '30', '45'];
const PROVIDERS = [14, 15];
const SLOT_MINUTES = 15;

export interface Slot {
  appointmentid: string;
  appointmenttype: string;
  appointmenttypeid: string;
  patientappointmenttypename: string;
  date: string;
  starttime: string;
  duration: string;
  departmentid: string;
  providerid: string;
}

export interface Wanted {
  departmentid: string;
  startdate: string;
  enddate: string;
}

/**
 * Holds appointment IDs. It works because the same department, day, time and provider give the
 * same ID each time the slots are generated.
 */
const booked = perWorld(() => new Set<string>());

/**
 * Parsing yields bare clock fields, which are then read as New York time: 03/05/2026 09:00 becomes
 * 14:00 UTC, whatever the server's zone.
 */
export const startOf = ({ date, starttime }: Pick<Slot, 'date' | 'starttime'>) =>
  fromZonedTime(parse(`${date} ${starttime}`, `${DATE} HH:mm`, new Date()), NEW_YORK.timezone);

/** Some slots are already booked; some have a second provider free. */
const providersAt = (hour: number, quarter: number) =>
  PROVIDERS.slice(0, [2, 1, 0, 1, 1, 2, 1][(hour * MINUTES.length + quarter) % 7]);

const slotsOn = (day: Date, departmentid: string) => {
  const centre = facilities.find(
    ({ ehrLocationIds, address }) => ehrLocationIds?.includes(departmentid) && address.state === 'NY',
  );
  // The index comes from getDay, so the hours must start with Sunday. An unknown department or a
  // day without hours ends up as 0 to 0, which yields no slots.
  const hours = centre?.org === 'ORL' ? centre.hoursOfOperation[day.getDay()] : undefined;
  const [opens, closes] = [hours?.openingTime, hours?.closingTime].map(time =>
    Number.parseInt(time ?? '0', 10),
  );
  const date = format(day, DATE);
  // A centre that is open past midnight takes only walk-ins then.
  const lastHour = closes < opens ? 24 : closes;
  // Hour and quarter pick the number of free providers: 9:00 gives 36 % 7 = 1, so one provider,
  // while 9:15 gives 37 % 7 = 2, so none.
  return Array.from({ length: lastHour - opens }, (_, index) => opens + index).flatMap(hour =>
    MINUTES.flatMap((minutes, quarter) =>
      providersAt(hour, quarter).map((provider): Slot => {
        const starttime = `${String(hour).padStart(2, '0')}:${minutes}`;
        return {
          appointmentid: `${departmentid}${format(day, 'MMdd')}${starttime.replace(':', '')}${provider}`,
          appointmenttype: 'Urgent Care',
          appointmenttypeid: String(NEW_YORK.appt_type_ids_in_person[0]),
          patientappointmenttypename: 'Urgent Care Visit',
          date,
          starttime,
          duration: String(SLOT_MINUTES),
          departmentid,
          providerid: String(provider),
        };
      }),
    ),
  );
};

/** The unbooked future slots of these days. None for invalid dates. */
export const openSlots = (world: World, { departmentid, startdate, enddate }: Wanted) => {
  const [first, last] = [startdate, enddate].map(text => parse(text, DATE, new Date()));
  if (!isValid(first) || !isValid(last)) return undefined;
  // Both ends count, so equal dates give one day. A last day before the first gives an empty list,
  // not undefined.
  const days = Array.from({ length: differenceInCalendarDays(last, first) + 1 }, (_, index) =>
    addDays(first, index),
  );
  return days
    .flatMap(day => slotsOn(day, departmentid))
    .filter(slot => startOf(slot) > new Date() && !booked(world).has(slot.appointmentid));
};

/** Books the slot and returns it; undefined if it is already taken. */
export const takeSlot = (world: World, wanted: Pick<Slot, 'departmentid' | 'date' | 'starttime'>) => {
  // When two providers are free at that time, the first booking takes provider 14 and the next one
  // takes 15. A third finds nothing.
  const slot = openSlots(world, { ...wanted, startdate: wanted.date, enddate: wanted.date })?.find(
    ({ starttime }) => starttime === wanted.starttime,
  );
  if (slot) booked(world).add(slot.appointmentid);
  return slot;
};
