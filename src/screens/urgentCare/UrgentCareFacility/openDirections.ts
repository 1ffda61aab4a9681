/*
 * Reports the press, then passes the centre to a map app. A missing name becomes an empty string,
 * while missing coordinates stay undefined beside the address.
 */
import { mapApps } from '@wren/device';
import type { Facility } from '#/core/facilities/facility.host';
import { addressLine } from './addressLine';
import { reportPress } from './reportPress';

/** Shows the centre in a map app. */
export const openDirections = ({ id, facilityNameLong, address, coordinates }: Facility) => {
  reportPress('Get directions in maps', id);
  void mapApps.openPlace({
    name: facilityNameLong ?? '',
    address: addressLine(address),
    latitude: coordinates?.lat,
    longitude: coordinates?.lng,
  });
};
