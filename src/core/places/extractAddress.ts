import { StateCode } from '../schema/enumerations';
import type { AddressComponent, Geometry } from './mapService';

/** Where a place has no town of its own, the next smaller or larger part stands for it. */
const CITY_KINDS = ['locality', 'postal_town', 'sublocality', 'administrative_area_level_3', 'neighborhood'];

/** The map service treats these as countries. */
const TERRITORIES = ['GU', 'PR', 'VI'];

/** The address of a place that the map service found; with a geometry its position too. */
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
