import { links } from '@wren/device';

/** Opens the dialler. Does nothing on a device that can't make calls. */
export const callNumber = async (phoneNumber: string) => {
  const address = `tel:${phoneNumber}`;
  if (await links.canOpen(address)) await links.open(address).catch(() => {});
};
