/**
 * Holds the places of the sandbox, both whole cities and single addresses, parsed from a text
 * table when the module loads. Addresses are read first, and the cities are then derived from
 * them, so a new city needs nothing but a row with an address in it. Both kinds share one shape
 * and end up in one list, where a missing street marks a city.
 */
export interface Place {
  placeId: string;
  /** A business; homes have none. */
  name?: string;
  /** Without it the place is a whole city. */
  street?: string;
  city: string;
  state: 'AZ' | 'NY';
  postalCode?: string;
  /** Of a business, in E.164 form. */
  phone?: string;
  lat: number;
  lng: number;
}

/** Latitude, longitude, street, city, state, zip code, name of a business. */
const table = `
33.4483 -112.0771|200 West Washington Street|Phoenix|AZ|85003
33.5092 -112.0322|2402 East Esplanade Lane|Phoenix|AZ|85016
33.4806 -112.0735|3003 North Central Avenue|Phoenix|AZ|85012
33.6119 -111.9887|4727 East Bell Road|Phoenix|AZ|85032|Copper State Pharmacy
33.6534 -112.0687|34 West Deer Valley Drive|Phoenix|AZ|85027
33.3062 -111.9806|4909 East Chandler Boulevard|Phoenix|AZ|85048
33.5387 -112.0478|7575 North 16th Street|Phoenix|AZ|85020
33.4942 -111.9217|7014 East Camelback Road|Scottsdale|AZ|85251
33.5806 -111.8814|9003 East Shea Boulevard|Scottsdale|AZ|85260
33.6407 -111.9241|7000 East Mayo Boulevard|Scottsdale|AZ|85255
33.4255 -111.9400|16 West 8th Street|Tempe|AZ|85281
33.3781 -111.9296|1120 East Baseline Road|Tempe|AZ|85283|Saguaro Family Pharmacy
33.4151 -111.8315|55 North Center Street|Mesa|AZ|85201
33.3867 -111.6857|6555 East Southern Avenue|Mesa|AZ|85206
33.3034 -111.8413|175 South Arizona Avenue|Chandler|AZ|85225
33.3210 -111.8759|3111 West Chandler Boulevard|Chandler|AZ|85226
33.3528 -111.7890|50 East Civic Center Drive|Gilbert|AZ|85296
33.3076 -111.7423|2218 East Williams Field Road|Gilbert|AZ|85295
33.5387 -112.1860|5850 West Glendale Avenue|Glendale|AZ|85301
33.6389 -112.2270|7700 West Arrowhead Towne Center|Glendale|AZ|85308
33.5806 -112.2374|8401 West Monroe Street|Peoria|AZ|85345
33.6292 -112.3680|16000 North Civic Center Plaza|Surprise|AZ|85374
33.4353 -112.3582|1900 North Civic Square|Goodyear|AZ|85395
32.2217 -110.9714|255 West Alameda Street|Tucson|AZ|85701
32.2906 -110.9759|4500 North Oracle Road|Tucson|AZ|85705
35.1983 -111.6513|211 West Aspen Avenue|Flagstaff|AZ|86001
34.5400 -112.4685|201 South Cortez Street|Prescott|AZ|86303
40.7484 -73.9857|350 5th Avenue|New York|NY|10118
40.7580 -73.9855|1535 Broadway|New York|NY|10036
40.7794 -73.9632|1000 5th Avenue|New York|NY|10028
40.8075 -73.9626|2960 Broadway|New York|NY|10027
40.7218 -73.9875|215 East Houston Street|New York|NY|10002|Houston Street Pharmacy
40.6928 -73.9903|209 Joralemon Street|Brooklyn|NY|11201
40.6712 -73.9636|200 Eastern Parkway|Brooklyn|NY|11238
40.7437 -73.8240|41-25 Kissena Boulevard|Queens|NY|11355
40.8301 -73.9230|851 Grand Concourse|Bronx|NY|10451
41.0340 -73.7629|255 Main Street|White Plains|NY|10601
42.6526 -73.7562|24 Eagle Street|Albany|NY|12207
42.8864 -78.8784|65 Niagara Square|Buffalo|NY|14202
`;

/**
 * Ids count the rows from 0, so the first address is place-0 and a row inserted in the middle
 * renames all that follow. The trim removes the line breaks at both ends, which would otherwise be
 * parsed as broken rows.
 */
const addresses = table
  .trim()
  .split('\n')
  .map((line, index): Place => {
    // The name comes last because only businesses have one; for other rows it is undefined. The
    // state is taken over unchecked, so a row must use one of the two that the type allows.
    const [position, street, city, state, postalCode, name] = line.split('|');
    // Latitude comes first: 33.4483 -112.0771 becomes lat 33.4483 and lng -112.0771.
    const [lat, lng] = position.split(' ').map(Number);
    return {
      placeId: `place-${index}`,
      name,
      street,
      city,
      state: state as Place['state'],
      postalCode,
      lat,
      lng,
    };
  });

/** Each city has the position of its first address. */
const cities = addresses
  .filter(({ city }, index) => addresses.findIndex(place => place.city === city) === index)
  .map(({ city, state, lat, lng }): Place => ({ placeId: `city-${city}`, city, state, lat, lng }));

/**
 * Cities come before addresses, so a search that keeps this order meets city-Phoenix before any
 * street in Phoenix. Cities are told apart by name alone, which means that two of the same name in
 * different states would become one.
 */
export const places = [...cities, ...addresses];
