import type {
  GetPharmacyDefaultQuery,
  GetPharmacyDetailQuery,
  GetPharmacyListQuery,
} from '../queries/serviceLayer.generated';
import { typed } from './typed';

const pharmacy = typed('PreferredPharmacy', {
  pharmacyType: 'RETAIL',
  address: '4515 North 32nd Street',
  state: 'AZ',
  city: 'Paradise Valley Village',
  zip: '85018',
  phoneNumber: '6025550188',
  clinicalProviderName: 'Desert Bloom Community Pharmacy and Home Care #1204',
  clinicalProviderId: 12040,
  acceptFax: false,
  faxNumber: '6025550189',
});

export const DEFAULT_USE_PHARMACY_RESPONSE: GetPharmacyDetailQuery = {
  patient: typed('Patient', { preferredPharmacies: [pharmacy] }),
};

export const DEFAULT_USE_DEFAULT_PHARMACY_RESPONSE: GetPharmacyDefaultQuery = {
  patient: typed('Patient', { defaultPharmacy: pharmacy }),
};

export const EMPTY_USE_PHARMACY_RESPONSE: GetPharmacyDetailQuery = {
  patient: typed('Patient', { preferredPharmacies: [] }),
};

const CHAINS = ['Saguaro Drug', 'Copper State Pharmacy', 'Red Rock Apothecary', 'Valley Family Pharmacy'];
const TOWNS = [
  { city: 'Tempe', zip: '85281', street: 'South Mill Avenue' },
  { city: 'Mesa', zip: '85201', street: 'West Main Street' },
  { city: 'Phoenix', zip: '85004', street: 'North Central Avenue' },
];

/** In miles. One is out of order, so that a screen that relies on the order shows it. */
const DISTANCES = [
  0, 0.4, 0.9, 1.2, 1.6, 2.1, 2.5, 3.3, 3.8, 4.4, 5, 5.7, 6.3, 7.1, 8, 8.8, 9.5, 10.6, 11.4, 12.9, 14, 15.2,
  16.8, 18.1, 19.7, 21, 22.4, 3, 23.6, 24.9, 26.2, 27.3, 28.5,
];

export const DEFAULT_SEARCH_PHARMACY_RESPONSE: GetPharmacyListQuery = {
  pharmacies: DISTANCES.map((distance, index) => {
    const { city, zip, street } = TOWNS[index % TOWNS.length];
    return typed('Pharmacy', {
      name: `${CHAINS[index % CHAINS.length]} #${101 + index}`,
      facilityId: 5000 + index,
      address: `${100 + 40 * index} ${street}`,
      city,
      state: 'AZ',
      zip,
      distance,
      phoneNumber: `(480) 555-0${100 + index}`,
      faxNumber: `(480) 555-0${150 + index}`,
      ncpdpId: `0390${100 + index}`,
      pharmacyType: 'RETAIL',
    });
  }),
};

export const EMPTY_SEARCH_PHARMACY_RESPONSE: GetPharmacyListQuery = { pharmacies: [] };
