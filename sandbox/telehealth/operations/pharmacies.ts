/*
 * Finds pharmacies near a ZIP code or a position and keeps the patient's choice and shipping
 * address. Both searches go through `around`, which adds the distance to each catalogue record and
 * filters by it. A mail-order pharmacy can be chosen only once a shipping address is stored.
 */
import { places } from '../../places/data';
import { milesFrom } from '../../places/distance';
import { type Handlers, type PharmacyOperations, refuse } from '../contract';
import { pharmacies } from '../samples/pharmacies';

/**
 * In miles, as it is compared with the result of `milesFrom`.
 */
const ZIP_CODE_RADIUS = 25;

/** Mail-order pharmacies deliver at any distance. The order is the catalogue's, not the nearest first. */
const around = (lat: number, lng: number, radius: number) =>
  pharmacies
    .map(({ record, ...position }) => ({ ...record, distance: milesFrom({ lat, lng }, position) }))
    .filter(({ type, distance }) => type === 'MailOrder' || distance <= radius);

export const pharmacyOperations: Handlers<PharmacyOperations> = {
  getConsumerPharmacy: ({ account }) => account.pharmacy ?? null,
  updatePharmacy: ({ account }, pharmacy) => {
    // Only the ID is taken from the app; what gets stored is the catalogue's own record.
    const { record } =
      pharmacies.find(({ record }) => 'id' in pharmacy && record.id === pharmacy.id) ??
      refuse('UNKNOWN_PHARMACY', 'The pharmacy isn’t known.');
    if (record.type === 'MailOrder' && !account.shippingAddress)
      refuse('SHIPPING_ADDRESS_REQUIRED', 'A delivery needs a shipping address.');
    account.pharmacy = record;
  },
  // A ZIP code that isn't among the known places gives an empty list, not a refusal.
  searchPharmaciesByZipCode: (_, postalCode) => {
    const place = places.find(place => place.postalCode === postalCode);
    return place ? around(place.lat, place.lng, ZIP_CODE_RADIUS) : [];
  },
  searchPharmaciesByLatLng: (_, lat, lng, radius) => around(lat, lng, radius),
  getShippingAddress: ({ account }) => account.shippingAddress ?? null,
  updateShippingAddress: ({ account }, address) => {
    // `line2` isn't checked, as it may be empty.
    if (!(address.line1 && address.city && address.state && address.postalCode))
      refuse('INVALID_ADDRESS', 'The address isn’t complete.');
    account.shippingAddress = address;
  },
};
