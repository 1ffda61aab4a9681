/*
 * Answers the map service's geocoding, autocomplete, place details and find-place requests from
 * lists in memory. Text goes through find and coordinates through nearest. The matches then take
 * the service's shape in describe or suggest, and answer wraps them with a status. Details looks
 * up one place by its id and builds its own response. The handlers keep no state between requests.
 */
import type { Context } from 'hono';
import type { Routes } from '../capability';
import { type Place, places } from './data';
import { pharmacyPlaces } from './pharmacies';

/**
 * Keyed by the state code in a place. The long name is both searched and shown, so a place in
 * another state needs an entry here.
 */
const stateNames = { AZ: 'Arizona', NY: 'New York' };

/**
 * Splits on anything but letters and digits: "16 W. 8th St" gives 16, w, 8th, st. Text without any
 * gives an empty list, since match returns null then.
 */
const wordsOf = (text: string) => text.toLowerCase().match(/[a-z0-9]+/g) ?? [];

const cityLine = ({ city, state, postalCode }: Place) =>
  [`${city}, ${state}`, postalCode].filter(Boolean).join(' ');
const fullAddress = (place: Place) => [place.street, cityLine(place), 'USA'].filter(Boolean).join(', ');

/** The places that match every word of the text by prefix: "16 w 8th st tempe". */
const find = (text: string, among = places) =>
  among.filter(place => {
    // Holds the state's code and its full name, so both "az" and "arizona" find a place in Tempe.
    const known = wordsOf(`${place.name ?? ''} ${fullAddress(place)} ${stateNames[place.state]}`);
    // The order of the words doesn't matter. Text without words matches every place, so the
    // callers tell answer separately whether anything was asked.
    return wordsOf(text).every(word => known.some(other => other.startsWith(word)));
  });

/**
 * Returns a list of one or none, so that spreading it leaves out a part that the place lacks. The
 * short name equals the long one unless it is given.
 */
const component = (types: string, long_name?: string, short_name = long_name) =>
  long_name ? [{ long_name, short_name, types: types.split(' ') }] : [];

/** Formats a place as the map service does. */
const describe = (place: Place) => {
  // "16 W 8th St" gives the number "16" and the route "W 8th St". A street without a space matches
  // nothing, and both components are left out.
  const [, number, route] = place.street?.match(/^(\S+) (.+)$/) ?? [];
  const { lat, lng } = place;
  // Half the viewport's side in degrees: about 0.1 mile of latitude around an address, and about
  // 10 miles around a city.
  const reach = place.street ? 0.0014 : 0.15;
  return {
    address_components: [
      ...component('street_number', number),
      ...component('route', route),
      ...component('locality political', place.city),
      ...component('administrative_area_level_1 political', stateNames[place.state], place.state),
      ...component('country political', 'United States', 'US'),
      ...component('postal_code', place.postalCode),
    ],
    formatted_address: fullAddress(place),
    geometry: {
      location: { lat, lng },
      location_type: place.street ? 'ROOFTOP' : 'APPROXIMATE',
      viewport: {
        northeast: { lat: lat + reach, lng: lng + reach },
        southwest: { lat: lat - reach, lng: lng - reach },
      },
    },
    name: place.name ?? place.street ?? place.city,
    place_id: place.placeId,
    types: place.street ? ['street_address'] : ['locality', 'political'],
  };
};

const suggest = (place: Place) => {
  // "New York, NY, USA" gives the main text "New York", the secondary text "NY, USA", and terms at
  // offsets 0, 10 and 14.
  const description = [place.street, place.city, place.state, 'USA'].filter(Boolean).join(', ');
  const [main_text, ...rest] = description.split(', ');
  return {
    description,
    place_id: place.placeId,
    reference: place.placeId,
    structured_formatting: { main_text, secondary_text: rest.join(', ') },
    terms: description.split(', ').map(value => ({ value, offset: description.indexOf(value) })),
    types: place.street ? ['street_address', 'geocode'] : ['locality', 'political', 'geocode'],
  };
};

/** About 70 miles: a point farther than this from every known place has no result. */
const REACH_IN_DEGREES = 1;

/**
 * Only places with a street count, nearest first. Coordinates that aren't numbers become NaN,
 * which fails the comparison, so they find nothing. The filter makes a new array, so the sort
 * leaves the shared list in its order.
 */
const nearest = (latlng: string) => {
  const [lat, lng] = latlng.split(',').map(Number);
  const distance = (place: Place) => Math.hypot(place.lat - lat, place.lng - lng);
  return places
    .filter(place => place.street && distance(place) < REACH_IN_DEGREES)
    .sort((one, other) => distance(one) - distance(other));
};

/** Responds like the map service: it requires a key, and has a separate status for no results. */
const answer = (c: Context, field: string, found: unknown[], isAsked = true) => {
  // The key is checked first: a request with neither key nor input is denied, not invalid.
  if (!c.req.query('key')) return c.json({ [field]: [], status: 'REQUEST_DENIED' });
  if (!isAsked) return c.json({ [field]: [], status: 'INVALID_REQUEST' });
  return c.json({ [field]: found, status: found.length ? 'OK' : 'ZERO_RESULTS' });
};

export const routes = {
  'GET /maps/api/geocode/json': (_, c) => {
    // Coordinates win over an address when a request has both.
    const { latlng, address = '' } = c.req.query();
    const found = latlng ? nearest(latlng) : find(address);
    return answer(c, 'results', found.slice(0, 5).map(describe), Boolean(latlng || address));
  },
  'GET /maps/api/place/autocomplete/json': (_, c) => {
    const { input = '' } = c.req.query();
    return answer(c, 'predictions', find(input).slice(0, 5).map(suggest), Boolean(input));
  },
  'GET /maps/api/place/details/json': (_, c) => {
    const place = places.find(({ placeId }) => placeId === c.req.query('place_id'));
    return c.json(place ? { result: describe(place), status: 'OK' } : { status: 'NOT_FOUND' });
  },
  'GET /maps/api/place/findplacefromtext/json': (_, c) => {
    const { input = '', inputtype } = c.req.query();
    // A phone number must equal the stored one in full, with its +1. In a text search the
    // pharmacies come before the other places.
    const found =
      inputtype === 'phonenumber'
        ? pharmacyPlaces.filter(({ phone }) => phone === input)
        : find(input, [...pharmacyPlaces, ...places]);
    const candidates = found.map(describe).map(({ formatted_address, geometry, name, place_id }) => ({
      formatted_address,
      geometry,
      name,
      place_id,
    }));
    return answer(c, 'candidates', candidates, Boolean(input));
  },
} satisfies Routes;
