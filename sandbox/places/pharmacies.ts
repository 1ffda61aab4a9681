import { pharmacies } from '../medications/pharmacies';
import type { Place } from './data';

/**
 * The pharmacies as the map service lists them. It knows a chain's stores without their numbers, so they are found by
 * phone number, which they share with another business in the same building.
 */
export const pharmacyPlaces = pharmacies.flatMap(({ position, ...pharmacy }): Place[] => {
  if (!position) return [];
  const place: Place = {
    ...position,
    placeId: `pharmacy-${pharmacy.facilityId}`,
    name: pharmacy.name.replace(/ #\d+$/, ''),
    street: pharmacy.address,
    city: pharmacy.city,
    state: pharmacy.state as Place['state'],
    postalCode: pharmacy.zip.slice(0, 5),
    phone: `+1${pharmacy.phoneNumber}`,
  };
  const neighbour = { ...place, placeId: `photo-${pharmacy.facilityId}`, name: 'Photo Center' };
  return place.name === pharmacy.name ? [place] : [neighbour, place];
});
