/*
 * Holds the list of departments that visits and lab results refer to, and finds one by id. Five
 * are written out, and the urgent-care centres among the facilities are converted to the same
 * shape and appended. The list is built once, when the module loads, and is shared by all worlds,
 * so a change to an entry would show everywhere. Its order counts, because lookups take the first
 * match.
 */
import { format, parse } from 'date-fns';
import { type Facility, facilities } from '../facilities/data';

export interface Department {
  departmentId: number;
  name: string;
  brand: 'KESTREL_HEALTH' | 'ORIOLE' | 'WREN_MEDICAL';
  address: string;
  address2: string | null;
  city: string;
  state: string;
  zipCode: string;
  phone: string | null;
  latitude: number | null;
  longitude: number | null;
  timezoneIana: string;
  /**
   * Keyed by the lower-case English day, with values such as "8:30AM-5:30PM" or "closed".
   */
  hoursOfOperation: Record<string, string> | null;
}

/**
 * One text covers Monday to Friday. A weekend day that isn't given is closed, so
 * hours('7:00AM-6:00PM') describes a practice open on weekdays only.
 */
const hours = (weekdays: string, saturday = 'closed', sunday = 'closed') => ({
  monday: weekdays,
  tuesday: weekdays,
  wednesday: weekdays,
  thursday: weekdays,
  friday: weekdays,
  saturday,
  sunday,
});

/**
 * Turns "14:30" into "2:30PM", the form in which the hours of the other departments are written.
 */
const clock = (time: string) => format(parse(time, 'HH:mm', new Date()), 'h:mma');

/**
 * Only the first EHR id becomes the department id. A phone number of ten digits such as 6025550199
 * becomes "(602) 555-0199", and a shorter one stays as it is. New York centres get New York time,
 * and a centre in any other state gets Phoenix time. A day without an opening or a closing time
 * reads "closed", while a day that the facility doesn't list gets no key at all.
 */
const urgentCareCentre = ({ ehrLocationIds, address, ...centre }: Facility): Department => ({
  departmentId: Number(ehrLocationIds?.[0]),
  name: centre.facilityNameLong,
  brand: 'ORIOLE',
  address: address.line1,
  address2: address.line2,
  city: address.city,
  state: address.state,
  zipCode: address.postalCode ?? '',
  phone: centre.contactInfo.phoneNumber.replace(/(...)(...)(....)/, '($1) $2-$3'),
  latitude: centre.coordinates.lat,
  longitude: centre.coordinates.lng,
  timezoneIana: address.state === 'NY' ? 'America/New_York' : 'America/Phoenix',
  hoursOfOperation: Object.fromEntries(
    centre.hoursOfOperation.map(({ dayOfWeek, openingTime, closingTime }) => [
      dayOfWeek.toLowerCase(),
      openingTime && closingTime ? `${clock(openingTime)}-${clock(closingTime)}` : 'closed',
    ]),
  ),
});

/**
 * Where a converted centre has the id of a department written out here, the written one is found,
 * since it comes first. The first entry of each brand also matters: lab results show it as their
 * department.
 */
export const departments: Department[] = [
  {
    departmentId: 101,
    name: 'Kestrel Health Tempe',
    brand: 'KESTREL_HEALTH',
    address: '1250 South Mill Avenue',
    address2: null,
    city: 'Tempe',
    state: 'AZ',
    zipCode: '85281',
    phone: '(480) 555-0150',
    latitude: 33.4121,
    longitude: -111.9402,
    timezoneIana: 'America/Phoenix',
    hoursOfOperation: hours('8:30AM-5:30PM', '9:00AM-12:30PM'),
  },
  {
    departmentId: 102,
    name: 'Kestrel Health Biltmore Center for Internal Medicine & Cardiology',
    brand: 'KESTREL_HEALTH',
    address: '2400 East Camelback Road',
    address2: 'Building C, Suite 1180',
    city: 'Phoenix',
    state: 'AZ',
    zipCode: '85016',
    phone: '(602) 555-0184',
    latitude: 33.5098,
    longitude: -112.0306,
    timezoneIana: 'America/Phoenix',
    hoursOfOperation: hours('7:00AM-6:00PM'),
  },
  {
    departmentId: 103,
    name: 'Kestrel Health Midtown',
    brand: 'KESTREL_HEALTH',
    address: '330 West 34th Street',
    address2: '5th Floor',
    city: 'New York',
    state: 'NY',
    zipCode: '10001',
    phone: '(212) 555-0126',
    latitude: 40.7527,
    longitude: -73.9944,
    timezoneIana: 'America/New_York',
    hoursOfOperation: hours('8:00AM-8:00PM', '9:00AM-3:00PM'),
  },
  {
    departmentId: 201,
    name: 'Oriole Urgent Care Arcadia',
    brand: 'ORIOLE',
    address: '4210 East Indian School Road',
    address2: null,
    city: 'Phoenix',
    state: 'AZ',
    zipCode: '85018',
    phone: '(602) 555-0199',
    latitude: 33.4947,
    longitude: -111.9882,
    timezoneIana: 'America/Phoenix',
    hoursOfOperation: hours('8:00AM-10:30PM', '8:00AM-10:30PM', '8:00AM-10:30PM'),
  },
  {
    departmentId: 301,
    name: 'Wren Medical Union Square',
    brand: 'WREN_MEDICAL',
    address: '41 Union Square West',
    address2: 'Suite 620',
    city: 'New York',
    state: 'NY',
    zipCode: '10003',
    phone: '(212) 555-0171',
    latitude: 40.7365,
    longitude: -73.9905,
    timezoneIana: 'America/New_York',
    hoursOfOperation: hours('7:30AM-7:00PM'),
  },
  ...facilities.filter(({ org, ehrLocationIds }) => org === 'ORL' && ehrLocationIds).map(urgentCareCentre),
];

/**
 * An id that is null, absent or unknown gives null, so callers have one case to handle.
 */
export const departmentWithId = (id?: number | null) =>
  departments.find(({ departmentId }) => departmentId === id) ?? null;
