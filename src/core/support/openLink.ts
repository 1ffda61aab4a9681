import { links } from '@wren/device';

/** Opens the URL. Does nothing on a device that can't. */
export const openLink = (address: string) =>
  links
    .canOpen(address)
    .then(canOpen => (canOpen ? links.open(address) : undefined))
    .catch(() => {});
