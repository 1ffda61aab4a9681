import { StateCode } from '../schema/enumerations';
import type { PlaceDetails } from './mapService';

/** The address record of a place that the map service describes; with its position where a geometry is given. */
export const extractAddress = (
  components: PlaceDetails['address_components'],
  geometry?: PlaceDetails['geometry'],
) => {
  const find = (...types: string[]) =>
    types.map(type => components.find(component => component.types.includes(type))).find(Boolean);
  // A territory such as Puerto Rico is a country to the map service.
  const states = [find('administrative_area_level_1'), find('country')].map(part => part?.short_name);

  return {
    line1: [find('street_number')?.long_name, find('route')?.long_name].filter(Boolean).join(' '),
    city: find('locality', 'postal_town', 'sublocality', 'administrative_area_level_3')?.long_name ?? '',
    state: Object.values(StateCode).find(code => states.includes(code)) ?? '',
    postalCode: find('postal_code')?.long_name ?? '',
    ...geometry?.location,
  };
};
