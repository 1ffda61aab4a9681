import { links } from '@wren/device';

/** Hands the address to the system. Does nothing on a device that can't open it. */
export const openLink = (address: string) =>
  links
    .canOpen(address)
    .then(canOpen => (canOpen ? links.open(address) : undefined))
    .catch(() => {});
