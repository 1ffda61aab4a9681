import { type ComponentType, lazy, Suspense } from 'react';
import { developerAddress } from './address';

type Page = ComponentType<{ parameters: URLSearchParams }>;

const pages: Record<string, Page> = {
  device: lazy(() => import('./DevicePage')),
  documents: lazy(() => import('./DocumentsPage')),
  host: lazy(() => import('./host/HostPage')),
  hooks: lazy(() => import('./HooksPage')),
  gallery: lazy(() => import('../storybook/GalleryPage')),
};

/** The developers' page that the address names, in place of the app. */
export const developerPage = () => {
  const address = developerAddress();
  const Page = address && pages[address.page];
  if (!Page) return null;
  return (
    <Suspense>
      <Page parameters={address.parameters} />
    </Suspense>
  );
};
