/*
 * Picks a lazily loaded page by the name in the URL and hands it the URL's parameters, so a page's
 * code loads only when it is needed.
 */
import { lazyChunk } from '@wren/mobile-ui';
import type { ComponentType } from 'react';
import { developerAddress } from './address';
import { openAt } from './openAt';

type Page = ComponentType<{ parameters: URLSearchParams }>;

const pages: Record<string, Page> = {
  device: lazyChunk(() => import('./DevicePage')).screen('default'),
  documents: lazyChunk(() => import('./DocumentsPage')).screen('default'),
  host: lazyChunk(() => import('./host/HostPage')).screen('default'),
  hooks: lazyChunk(() => import('./HooksPage')).screen('default'),
  gallery: lazyChunk(() => import('#/storybook/GalleryPage')).screen('default'),
};

/** The developer page for the current URL, rendered instead of the app; "/dev/app" is the app itself. */
export const developerPage = () => {
  const address = developerAddress();
  if (address?.page === 'app') openAt(address.parameters);
  // Without an address the lookup is skipped. "app" has no entry in `pages`, so after `openAt` it
  // ends in null like an unknown name.
  const Page = address && pages[address.page];
  if (!Page) return null;
  return <Page parameters={address.parameters} />;
};
