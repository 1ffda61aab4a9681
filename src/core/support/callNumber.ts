import { openLink } from './openLink';

/** Opens the dialler. Does nothing on a device that can't make calls. */
export const callNumber = (phoneNumber: string) =>
  // Before iOS 17 a telephone link with a blank or a bracket in it opens nothing.
  openLink(`tel:${phoneNumber.replace(/[\s()]/g, '')}`);
