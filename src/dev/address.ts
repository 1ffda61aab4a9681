import type { DeveloperAddress } from './address.types';

/** Native builds have no URL: their developer pages are routes. */
export const developerAddress: DeveloperAddress = () => undefined;
