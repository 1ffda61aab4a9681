import type { AmwellProvider } from '@wren/device';

/** Maps a vendor provider to the props of `ProviderCard` and `ProviderListItem`. */
export const providerCardProps = ({
  firstName,
  lastName,
  specialty,
  hasImage,
  imageUrl,
}: AmwellProvider) => ({
  name: `${firstName} ${lastName}`,
  photoUrl: (hasImage && imageUrl) || undefined,
  specialty,
});
