import type { MapCoordinate } from '@wren/device';
import { settings } from '../../../settings';

interface Destination {
  address: string;
  coordinate?: MapCoordinate;
  placeId?: string;
  placeName?: string;
}

const googleQuery = ({ address, coordinate, placeId, placeName }: Destination) => {
  if (placeId && placeName)
    return `destination_place_id=${placeId}&destination=${encodeURIComponent(placeName)}`;
  if (placeId && coordinate) {
    return `destination_place_id=${placeId}&destination=${coordinate.latitude},${coordinate.longitude}`;
  }
  return `destination=${encodeURIComponent(placeName ? `${placeName} ${address}` : address)}`;
};

export const getGoogleDirectionsLink = (destination: Destination) =>
  `https://${settings.maps.googleHost}/maps/dir/?api=1&${googleQuery(destination)}`;

export const getAppleDirectionsLink = (address: string) =>
  `http://${settings.maps.appleHost}/?daddr=${encodeURIComponent(address)}`;
