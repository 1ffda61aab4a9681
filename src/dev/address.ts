import type { DeveloperAddress } from './address.types';

/** A phone has no addresses: its developers' pages are routes. */
export const developerAddress: DeveloperAddress = () => undefined;
