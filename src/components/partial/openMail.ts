import { openLink } from '#/core/support/openLink';

/** Opens a new e-mail to the address; does nothing without a mail app. */
export const openMail = (address: string) => openLink(`mailto:${address}`);
