import { worldPrefix } from '@wren/device';
import type { DeveloperAddress } from './address.types';

/** The page name after "/dev/" in the URL. */
export const developerAddress: DeveloperAddress = () => {
  const page = location.pathname.slice(worldPrefix.length).match(/^\/dev\/(\w+)/)?.[1];
  return page ? { page, parameters: new URLSearchParams(location.search) } : undefined;
};
