/*
 * Turns a pharmacy's fields into display text, leaving out the parts that are missing.
 */
import type { PharmacyRecord } from './Pharmacy';

export type AddressParts = Pick<PharmacyRecord, 'address' | 'city' | 'state' | 'zip'>;

export const joinPresent = (parts: (string | null | undefined)[], separator = ', ') =>
  parts.filter(Boolean).join(separator);

/**
 * 941051234 becomes 94105-1234. A plain 94105 stays as it is, because the pattern needs at least
 * one character after the first five.
 */
export const formatZip = (zip?: string | null) => zip?.replace(/^(.{5})-?(.+)/, '$1-$2');

export const formatAddress = ({ address, city, state, zip }: AddressParts) =>
  joinPresent([address, city, state]) + (zip ? ` ${formatZip(zip)}` : '');

const typeLabels = new Map([
  ['retail', 'Retail'],
  ['mailorder', 'Home delivery'],
]);

export const getHumanPharmacyType = (type?: string | null) =>
  typeLabels.get(type?.toLowerCase() ?? '') ?? null;
