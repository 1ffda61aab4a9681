import { openLink } from './openLink';

/** Opens the dialler. Does nothing on a device that can't make calls. */
export const callNumber = (phoneNumber: string) => openLink(`tel:${phoneNumber}`);
