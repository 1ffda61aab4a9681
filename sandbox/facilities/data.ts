/*
 * Turns a compact text table into facility objects at import. Each row supplies what differs
 * between facilities, while coordinates, city and postal code come from the place with the same
 * street. The organisation column then decides the name prefix, the services and the walk-in
 * flags.
 */
import { places } from '../places/data';

/**
 * Sunday must stay first and Saturday last: the index modulo 6 is 0 for just these two, which
 * selects the weekend hours.
 */
const DAYS = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];

const urgentCare = [
  'Cough, cold and flu',
  'Cuts that need stitches',
  'Sprains and broken bones',
  'X-rays',
  'Vaccinations',
  'Lab tests',
];

/** Id, organisation, wait in minutes, hours on weekdays and at weekends, street, name. */
const table = `
401|ORL|25|08:00-20:00|09:00-17:00|1535 Broadway|Times Square
402|ORL|0|08:00-20:00|09:00-17:00|1000 5th Avenue|Upper East Side
403|ORL|50|08:00-22:00|08:00-22:00|209 Joralemon Street|Brooklyn Heights at Borough Hall and Court Street Station
404|ORL|10|08:00-20:00|closed|41-25 Kissena Boulevard|Flushing
405|ORL|5|09:00-21:00|09:00-17:00|255 Main Street|White Plains
406|ORL|3|10:00-02:00|10:00-02:00|2960 Broadway|Morningside Heights
407|ORL|20|08:00-20:00|09:00-17:00|215 East Houston Street|Lower East Side
421|ORL|35|08:00-20:00|08:00-20:00|3003 North Central Avenue|Phoenix Midtown
422|ORL|15|08:00-20:00|09:00-17:00|16 West 8th Street|Tempe
501|KRT|0|08:00-17:00|closed|2402 East Esplanade Lane|Phoenix Biltmore
502|KRT|0|08:00-17:00|closed|9003 East Shea Boulevard|Scottsdale
503|KRT|0|08:00-17:00|closed|350 5th Avenue|Midtown Manhattan
504|KRT|0|08:00-17:00|closed|851 Grand Concourse|The Bronx
`;

/** A new centre, which the clinical record system doesn't know yet. */
const WITHOUT_LOCATION_IDS = '407';

/**
 * Hours without a dash, such as "closed", leave closingTime undefined and give a closed day.
 * "10:00-02:00" is passed on as it stands, with a closing time earlier than the opening time.
 */
const hoursOn = (dayOfWeek: string, hours: string) => {
  const [openingTime, closingTime] = hours.split('-');
  return closingTime ? { dayOfWeek, open: true, openingTime, closingTime } : { dayOfWeek, open: false };
};

export const facilities = table
  .trim()
  .split('\n')
  .map(line => {
    // The order must match the table's columns. Row 401 gets the location id "2401" and, from 25
    // minutes, a wait of 1500 seconds.
    const [id, org, wait, weekdays, weekends, street, name] = line.split('|');
    const place = places.find(place => place.street === street);
    // Fails the import, so a street that is spelled differently in the places data shows up at
    // once instead of yielding a facility without coordinates.
    if (!place) throw new Error(`No place has the address ${street}`);
    const { lat, lng, city, state, postalCode } = place;
    const isUrgentCare = org === 'ORL';
    return {
      id,
      ehrLocationIds: id === WITHOUT_LOCATION_IDS ? null : [`2${id}`],
      org,
      facilityNameLong: `${isUrgentCare ? 'Oriole Urgent Care' : 'Kestrel Health'} – ${name}`,
      facilityNameShort: name,
      address: { line1: street, line2: null, city, state, postalCode },
      coordinates: { lat, lng },
      contactInfo: {
        email: `office${id}@kestrelhealth.example`,
        phoneNumber: `212555${id.padStart(4, '0')}`,
        faxNumber: null,
      },
      clinical: true,
      urgentCareWalkIn: isUrgentCare,
      preRegistrationLive: isUrgentCare,
      supportedServices: isUrgentCare ? urgentCare : ['Primary care', 'Specialty care'],
      waitTimeSeconds: Number(wait) * 60,
      hoursOfOperation: DAYS.map((day, index) => hoursOn(day, index % 6 ? weekdays : weekends)),
    };
  });

export type Facility = (typeof facilities)[number];
