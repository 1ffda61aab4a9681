import { links } from '@wren/device';

/** Opens a new e-mail to the address; does nothing without a mail app. */
export const openMail = async (address: string) => {
  const link = `mailto:${address}`;
  try {
    if (await links.canOpen(link)) await links.open(link);
  } catch {
    // No mail app: nothing to do.
  }
};
