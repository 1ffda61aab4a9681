import { lazyChunk } from '@wren/mobile-ui';
import type { ComponentType } from 'react';
import { developerAddress } from './address';
import { openAt } from './openAt';

type Page = ComponentType<{ parameters: URLSearchParams }>;

const pages: Record<string, Page> = {
  device: lazyChunk(() => import('./DevicePage')).block('default'),
  documents: lazyChunk(() => import('./DocumentsPage')).block('default'),
  host: lazyChunk(() => import('./host/HostPage')).block('default'),
  hooks: lazyChunk(() => import('./HooksPage')).block('default'),
  gallery: lazyChunk(() => import('#/storybook/GalleryPage')).block('default'),
};

/** The developer page for the current URL, rendered instead of the app; "/dev/app" is the app itself. */
export const developerPage = () => {
  const address = developerAddress();
  if (address?.page === 'app') openAt(address.parameters);
  const Page = address && pages[address.page];
  if (!Page) return null;
  return <Page parameters={address.parameters} />;
};
