import type { Facility } from '../../../core/facilities/facility.host';

/** The street without the full stop that some end with, the city, the state and the zip code. */
export const addressLine = (address: Facility['address']) => {
  const { line1, city, state, postalCode } = address ?? {};
  return [line1?.replace(/\.$/, ''), city, state, postalCode].filter(Boolean).join(', ');
};
