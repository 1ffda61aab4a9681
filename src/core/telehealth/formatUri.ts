import { isIos } from '#/core/platform';

/** Converts a picked file's URI for the vendor's SDK, which needs a bare path on iOS. */
export const formatUri = (uri?: string | null) => {
  if (isIos && uri?.includes('file:///var/')) return uri.replace('file:///', '/private/');
  if (isIos && uri?.includes('file:///private')) return decodeURIComponent(uri.replace('file://', ''));
  return uri ?? '';
};
