import { links } from '@wren/device';

/** Opens a new letter to the address, where the phone has an app for that; else nothing happens. */
export const openMail = async (address: string) => {
  const link = `mailto:${address}`;
  try {
    if (await links.canOpen(link)) await links.open(link);
  } catch {
    // A phone without mail has no other answer to give.
  }
};
