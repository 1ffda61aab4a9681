import { links } from '@wren/device';

/** Before iOS 17 a telephone link with a blank or a bracket in it opens nothing. */
export const dialNumberOf = (phone?: string | null) => (phone ?? '').replace(/[^\d+]/g, '');

/** Opens the dialler; does nothing on a device without one. */
export const callNumber = (number: string) => void links.open(`tel:${dialNumberOf(number)}`).catch(() => {});
