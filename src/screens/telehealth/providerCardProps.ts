import type { AmwellProvider } from '@wren/device';

/** A vendor's provider as `ProviderCard` and `ProviderListItem` take one. */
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
