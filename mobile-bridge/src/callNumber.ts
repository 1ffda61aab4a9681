import { links } from '@wren/device';

/** Opens the dialler; does nothing on a device without one. */
export const callNumber = (number: string) => void links.open(`tel:${number}`).catch(() => {});
