/*
 * Derives the sample pharmacies from the shared list of places, so that they lie at addresses the
 * simulator knows. Retail pharmacies come first, then one mail-order pharmacy for each listed
 * city.
 */
import { type Place, places } from '../../places/data';
import type { AmwellPharmacy } from '../contract';

const retailNames = ['Corner Drug', 'Greenleaf Pharmacy', 'Northstar Drugs', 'Marigold Apothecary'];

/** By the city that they ship from. */
const mailOrder = {
  Tucson: 'Swift Scripts Delivery',
  Flagstaff: 'Canyon Mail Pharmacy',
  Albany: 'Doorstep Rx',
};

/**
 * Only places with a street can be pharmacies, which is what makes `place.street!` below hold. The
 * position in this list also sets the phone number: index 3 ends in 555-0113.
 */
const addresses = places.filter(({ street }) => street);

const pharmacyAt = (place: Place, name: string, type: AmwellPharmacy['type']) => ({
  lat: place.lat,
  lng: place.lng,
  record: {
    id: `${type}-${place.placeId}`,
    name,
    type,
    address: { line1: place.street!, city: place.city, state: place.state, postalCode: place.postalCode! },
    formattedPhone: `(${place.state === 'AZ' ? 602 : 212}) 555-01${10 + addresses.indexOf(place)}`,
  },
});

/**
 * Places with a name of their own are all kept; of the unnamed ones, only those at an even index.
 * The second `index` counts the places that are left, so the retail names rotate without gaps.
 * Each mail-order city needs a place with a street, or loading the module throws.
 */
export const pharmacies = [
  ...addresses
    .filter(({ name }, index) => name || index % 2 === 0)
    .map((place, index) =>
      pharmacyAt(
        place,
        place.name ?? `${retailNames[index % retailNames.length]} ${place.postalCode}`,
        'Retail',
      ),
    ),
  ...Object.entries(mailOrder).map(([city, name]) =>
    pharmacyAt(addresses.find(place => place.city === city)!, name, 'MailOrder'),
  ),
];
