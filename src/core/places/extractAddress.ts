import { StateCode } from '#/core/schema/enumerations';
import type { AddressComponent, Geometry } from './mapService';

/** A place without a locality falls back to the next smaller or larger area. */
const CITY_KINDS = ['locality', 'postal_town', 'sublocality', 'administrative_area_level_3', 'neighborhood'];

/** The map service treats these as countries. */
const TERRITORIES = ['GU', 'PR', 'VI'];

/** Builds an address from the map service's components, with coordinates if there is a geometry. */
export const extractAddress = (components: AddressComponent[], geometry?: Geometry) => {
  const find = (...kinds: string[]) =>
    kinds.map(kind => components.find(({ types }) => types.includes(kind))).find(Boolean);
  const country = find('country')?.short_name ?? '';
  const state = TERRITORIES.includes(country) ? country : find('administrative_area_level_1')?.short_name;

  return {
    line1: [find('street_number')?.long_name, find('route')?.long_name].filter(Boolean).join(' '),
    city: find(...CITY_KINDS)?.long_name ?? '',
    state: state && state in StateCode ? state : '',
    postalCode: find('postal_code')?.long_name ?? '',
    ...(geometry && { lat: geometry.location.lat, lng: geometry.location.lng }),
  };
};
