import { type ComponentType, lazy, Suspense } from 'react';
import { developerAddress } from './address';
import { openAt } from './openAt';

type Page = ComponentType<{ parameters: URLSearchParams }>;

const pages: Record<string, Page> = {
  device: lazy(() => import('./DevicePage')),
  documents: lazy(() => import('./DocumentsPage')),
  host: lazy(() => import('./host/HostPage')),
  hooks: lazy(() => import('./HooksPage')),
  gallery: lazy(() => import('../storybook/GalleryPage')),
};

/** The developers' page that the address names, in place of the app; "/dev/app" is the app itself. */
export const developerPage = () => {
  const address = developerAddress();
  if (address?.page === 'app') openAt(address.parameters);
  const Page = address && pages[address.page];
  if (!Page) return null;
  return (
    <Suspense>
      <Page parameters={address.parameters} />
    </Suspense>
  );
};
