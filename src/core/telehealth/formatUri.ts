import { isIos } from '../platform';

/** A picked file's address in the form that the vendor's SDK reads: on iOS, a bare path. */
export const formatUri = (uri?: string | null) => {
  if (isIos && uri?.includes('file:///var/')) return uri.replace('file:///', '/private/');
  if (isIos && uri?.includes('file:///private')) return decodeURIComponent(uri.replace('file://', ''));
  return uri ?? '';
};
