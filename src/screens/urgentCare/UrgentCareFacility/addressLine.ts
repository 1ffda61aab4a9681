import type { Facility } from '#/core/facilities/facility.host';

/** Formats the address on one line, dropping the full stop that some streets end with. */
export const addressLine = (address: Facility['address']) => {
  const { line1, city, state, postalCode } = address ?? {};
  return [line1?.replace(/\.$/, ''), city, state, postalCode].filter(Boolean).join(', ');
};
